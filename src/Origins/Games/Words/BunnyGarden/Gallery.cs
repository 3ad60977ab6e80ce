/*
 * Keeps one lamp and one frame for each word, both found by the card's number, and so shows how
 * far the level has come. OnCreated builds them and fills those already answered. After that Await
 * marks the lamp that is next, HangUp sends the spark along the wire and fills the frame, and
 * Flash leaves all lamps lit. HangUp and Flash are stories, so they have to be run and waited for
 * by the caller.
 */
using Sounds = Corvanta.Games.Words.BunnyGarden.OriginAudioDataDaderIravi;

namespace Corvanta.Games.Words.BunnyGarden;

/// <summary>A lamp and a frame for each card of the level, and the spark that runs along the wire between them.</summary>
/// <param name="words">All that are asked in this level.</param>
sealed class Gallery(IReadOnlyList<Item> words) : Component
{
    const float PictureSize = 0.85f;

    static readonly Vector3 picture = new(0, 0.2f, 0);

    readonly List<SpriteRenderer> lamps = [];
    readonly List<SpriteRenderer> frames = [];

    /// <summary>From the horn, by the card's lamp, to its frame.</summary>
    public Story HangUp(int card)
    {
        var (lamp, frame) = (lamps[card], frames[card]);
        var spark = Object.Put("Spark", new SpriteRenderer(BurrowScenery.Spark) { Order = 40 });
        // Not waited for: the way takes 0.8 + 0.35 + 0.7 = 1.85 seconds, so the spark is still
        // turning when it is destroyed.
        spark.TurnBy(720, 3);
        Sounds.Runs.Play();
        yield return spark.MoveAlong(
            Route.Through([.. BurrowScenery.WayToLamp(At(lamp)).Select(point => new Vector3(point, 0))]),
            0.8f,
            local: true
        );
        Sounds.Lights.Play();
        lamp.Sprite = BurrowScenery.LampOn;
        lamp.PunchScale(0.3f, 0.5f, vibrato: 4);
        yield return Wait.Seconds(0.35f);
        Sounds.Runs.Play();
        yield return spark.MoveAlong(BurrowScenery.WayToFrame(At(frame)), 0.7f, local: true);
        spark.Object.Destroy();
        Fill(card);
        Sounds.HangsUp.Play();
        Particles.Burst(ParticleKind.Stars with { Burst = 12 }, frame.Object.Position.AsVector2());
        yield return frame.PunchScale(0.25f, 0.6f, vibrato: 4);
    }

    /// <summary>The lamp of the card that comes next.</summary>
    public void Await(int card) => lamps[card].Sprite = BurrowScenery.LampNext;

    /// <summary>All together, and again.</summary>
    public Story Flash()
    {
        for (var round = 0; round < 3; round++)
        {
            foreach (var lamp in lamps)
            {
                // Two rounds as next and the third as on, so that the lamps are left burning. With
                // six of them a round takes 6 * 0.06 + 0.12 = 0.48 seconds.
                lamp.Sprite = round == 2 ? BurrowScenery.LampOn : BurrowScenery.LampNext;
                lamp.PunchScale(0.4f, 0.4f, vibrato: 3);
                Particles.Burst(ParticleKind.Sparkles with { Burst = 5 }, lamp.Object.Position.AsVector2());
                yield return Wait.Seconds(0.06f);
            }
            yield return Wait.Seconds(0.12f);
        }
    }

    protected override void OnCreated()
    {
        var size = BurrowScenery.FrameSize(words.Count);
        for (var card = 0; card < words.Count; card++)
        {
            var lamp = new SpriteRenderer(BurrowScenery.LampOff) { Order = 10 };
            lamps.Add(Object.Put("Lamp", lamp, BurrowScenery.LampPlace(card, words.Count)));
            var frame = new SpriteRenderer(BurrowScenery.EmptyFrame) { Order = 10 };
            frames.Add(Object.Put("Frame", frame, BurrowScenery.FramePlace(card, words.Count)).Sized(size));
            // With two answered, cards 0 and 1 are filled at once, and the later ones stay empty
            // until HangUp.
            if (card >= InGame.Answered)
                continue;
            lamp.Sprite = BurrowScenery.LampOn;
            Fill(card);
        }
    }

    static Vector2 At(SpriteRenderer thing) => thing.Object.LocalPosition.AsVector2();

    void Fill(int card)
    {
        // Meant to run once for each card, from OnCreated or from HangUp. A second run would lay
        // another picture, text and toy over the first.
        var (frame, word) = (frames[card], words[card]);
        frame.Sprite = BurrowScenery.Frame;
        if (word.Image != null)
            new StageObject("Picture", frame.Object) { LocalPosition = picture }.PutPicture(
                word.Image,
                PictureSize,
                order: 11
            );
        // Lies at 12, over the picture at 11 and the frame at 10.
        var text = new TextRenderer(word.Text, 0.45f)
        {
            Order = 12,
            Colour = Colour.Coral,
            AutoSize = (0.2f, 0.45f),
            Area = new(1.15f, 0.5f),
        };
        frame.Object.Put("Text", text, new Vector2(0, -0.5f));
        frame.Object.Add(new Toy(() => word.Audio.PlayAside()));
    }
}
