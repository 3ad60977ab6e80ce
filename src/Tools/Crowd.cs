/*
 * Fills the stage with a steady load of moving layers, flowers and particles, plus two things to
 * touch. Cast starts the movements, which run for ever without further care. Play tells the one
 * small story: it hints at the basket, waits until it is dropped on the tent, logs that and ends.
 * Update watches for the back key on its own, so leaving works while Play is still waiting.
 */
using Corvanta.Look.Screens;

namespace Corvanta.Tools;

/// <summary>
/// A busier stage than any game's, to measure and to poke at from outside: three scrolling layers, 300 moving sprites,
/// 200 particles, a mushroom to tap and a basket to carry to the tent. It logs what is done to it; Escape ends it.
/// </summary>
[Scene("Crowd")]
public sealed class Crowd : Storyboard
{
    const int Sprites = 300;
    const int Scraps = 200;
    const float ScrollSeconds = 12;

    static readonly Sheet scenery = MissionAreaScenery.Sheet;
    static readonly Sheet flowers = new("crowd");
    /// <summary>
    /// Four pictures are drawn once, and the 300 flowers share them.
    /// </summary>
    static readonly Sprite[] blossoms =
    [
        .. new[] { Colour.Coral, Colour.Cream, Colour.Lilac, Colour.Marigold }.Select(colour =>
            flowers.Add($"flower {colour}", c => Props.Flower(c, 0, 0, 1.2f, colour), lift: 4)
        ),
    ];

    Draggable basket = null!;
    SpriteRenderer tent = null!;

    protected override IEnumerable<Asset> Needs => [scenery, flowers];

    protected override void Cast()
    {
        // The pace scales the distance, not the time: in the same 12 seconds "far" shifts by 192,
        // "middle" by 480 and the two front layers by 960, which gives the depth.
        foreach (var (layer, pace) in new[] { ("far", 0.2f), ("middle", 0.5f), ("hill", 1f), ("meadow", 1f) })
            Put(layer, new SpriteRenderer(scenery[layer]), Screen.Spot(0, 0))
                .MoveTo(Screen.Spot(-960 * pace, 0), ScrollSeconds)
                .Eased(Ease.InOutSine)
                .ThereAndBack()
                .Forever();
        // Heights run evenly from 640 to about 1198, while the place across is left to chance. The
        // float factor keeps the division from being cut to whole numbers.
        for (var flower = 0; flower < Sprites; flower++)
            Sow(Screen.Spot(Chance.Range(0f, 1920), 640 + 560f * flower / Sprites));
        tent = Put("tent", new SpriteRenderer(scenery["tent"]), Screen.Spot(1500, 1100));
        var mushroom = Put("mushroom", new SpriteRenderer(scenery["mushroom"]), Screen.Spot(400, 1100)).Object;
        // Springy is looked up at the tap, not here, so it may be added after this.
        mushroom.Add(
            new Tappable
            {
                Tapped = { () => mushroom.Need<Springy>().Nudge(), () => Log.Info("The mushroom is tapped.") },
            }
        );
        mushroom.Add(new Springy());
        basket = Put("basket", new SpriteRenderer(scenery["basket"]), Screen.Spot(960, 1100))
            .Object.Add(new Draggable());
        // No burst, but a steady stream: 100 scraps a second that live 2 seconds each keep about
        // 200 in the air. Changing the lifetime changes that count unless the rate's divisor
        // follows.
        var snow = ParticleKind.Confetti with
        {
            Burst = 0,
            Rate = Scraps / 2f,
            Duration = float.PositiveInfinity,
            Lifetime = (2, 2),
            Area = new Vector2(16, 3),
        };
        Put("confetti", new Particles(snow) { PlaysByItself = true }, Screen.Spot(960, 300));
    }

    protected override Story Play()
    {
        Log.Info("The crowd is on the stage.");
        basket.Object.Add(Cue.Hint());
        yield return basket.DropOn(tent);
        Log.Info("The basket is in the tent.");
        Object.Add(Cue.End());
    }

    protected override void Update()
    {
        if (Input.BackPressed)
            Theatre.Current.Quit();
    }

    void Sow(Vector2 spot)
    {
        var flower = Put("flower", new SpriteRenderer(Chance.Pick(blossoms)), spot);
        flower.Object.LocalAngle = -20;
        // Each flower gets its own durations, so they do not sway in step.
        flower.TurnTo(20, Chance.Range(0.5f, 1)).Eased(Ease.InOutSine).ThereAndBack().Forever();
        flower
            .MoveTo(spot + new Vector2(Chance.Range(-1f, 1), 0.2f), Chance.Range(1f, 2))
            .Eased(Ease.InOutSine)
            .ThereAndBack()
            .Forever();
    }
}
