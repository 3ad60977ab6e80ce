/*
 * Builds a dance floor, gathers the friends, lowers a mirror ball and runs three dances of five
 * beats. PutFloor fills the list of tiles that LightUp recolours on each beat, so it has to come
 * first. When Perform ends, Flash, the beams and the swinging ball go on.
 */
using Sounds = Corvanta.Games.Monsters.MonsterFingerGame.MonsterFingerAudioDB;

namespace Corvanta.Games.Monsters.MonsterFingerGame.Shows;

/// <summary>Boogie-woogie: a mirror ball comes down, the floor lights up, and all dance the same steps.</summary>
sealed class Disco(Troupe troupe) : Show(troupe, ShowPaper.Disco)
{
    const int TilesInRow = 8;

    static readonly Rgba[] lights = [Colour.Coral, Colour.Marigold, Colour.Teal, Colour.Rose, Colour.Lilac];
    static readonly Rgba unlit = "#6A58A0";

    readonly List<SpriteRenderer> tiles = [];

    public override Story Perform()
    {
        PutFloor();
        for (var i = 0; i < 4; i++)
        {
            var beam = PutAt("Beam", new SpriteRenderer(ShowPaper.Beam) { Colour = lights[i] }, 260 + i * 467, -40);
            // Even beams start at -25 degrees and odd ones at 25, and each swings to the other
            // side, so neighbours cross.
            beam.Object.LocalAngle = i % 2 * 50 - 25;
            beam.TurnTo(25 - i % 2 * 50, 4 * Beat).Eased(Ease.InOutSine).ThereAndBack().Forever();
        }
        yield return Wait.For(Gather());

        var ball = PutAt("Ball", new Toy(() => Sounds.hintFinger.Play()), Middle, -220);
        ball.Object.Add(new SpriteRenderer(ShowPaper.MirrorBall));
        Sounds.cameraZoom.Play();
        yield return ball.MoveTo(Screen.Spot(Middle, 270), 0.9f).Eased(Ease.OutBack);
        ball.TurnTo(8, 2 * Beat).Eased(Ease.InOutSine).ThereAndBack().Forever();

        foreach (var steps in new[] { "dance", "twirl", "dance" })
        {
            AllPlay(steps);
            for (var beat = 0; beat < 5; beat++)
            {
                LightUp(beat);
                Sounds.handTap.Play();
                yield return Beats(1);
            }
            Stars(Screen.Spot(Middle, 270));
        }

        // Once round.
        AllPlay("happy");
        Sounds.correct.Play();
        // Not waited for: all turn at once, within the three beats below.
        foreach (var friend in Friends)
            friend.Somersault(2 * Beat);
        Confetti(Middle, 420);
        yield return Beats(3);
        AllPlay("dance");
        // Endless, so it runs beside the story. Waited for here, it would keep the show from
        // ending.
        StartRoutine(Flash());
    }

    void PutFloor()
    {
        for (var row = 0; row < 2; row++)
        for (var i = 0; i < TilesInRow; i++)
            tiles.Add(
                PutAt(
                    "Tile",
                    new SpriteRenderer(ShowPaper.Tile) { Colour = unlit },
                    120 + i * 250 - row * 60,
                    1020 + row * 110
                )
            );
    }

    void LightUp(int beat)
    {
        // Every other tile is lit, and on the next beat the rest. As a row has an even number of
        // tiles, lit ones lie below lit ones, but in another colour: on beat 1, tile 1 gets light
        // 4 and tile 9 gets light 3.
        foreach (var (i, tile) in tiles.Index())
            tile.TintTo((i + beat) % 2 == 0 ? lights[(i * 3 + beat) % lights.Length] : unlit, 0.08f);
    }

    Story Flash()
    {
        for (var beat = 0; ; beat++)
        {
            LightUp(beat);
            yield return Beats(1);
        }
    }
}
