/*
 * Builds the two figure templates, which differ only in their name and in the greeting played on
 * arrival. Building puts together the voice, the dusk, the body and the mouth, and adds the
 * component that runs the visit. That component's Speak drives everything here through state
 * names, flags and the child name "FadedBG", so these must match on both sides.
 */
using Corvanta.Dovodizudud;
using Corvanta.Look;
using Corvanta.Look.Cast;

namespace Corvanta.Utilities.FuePellix;

/// <summary>The two figures of <see cref="InGameFuePellix"/>: he comes up from below the stage, and waves or cheers.</summary>
public static class GuidingPellix
{
    const float Size = 1.9f;
    const float Below = -12;
    const float Standing = -5.9f;
    /// <summary>
    /// Shorter than the second Speak waits after each pop, so the slide is over before he talks,
    /// and before he is destroyed.
    /// </summary>
    const float MovingSeconds = 0.5f;

    /// <summary>
    /// Must stay above the two templates: static initialisers run in textual order, and Figure
    /// reads this list at once. Speak picks from it by index, so the order counts too.
    /// </summary>
    static readonly (SoundClip Clip, float Volume)[] sounds =
    [
        (SoundClip.At("Effects/finch-call.ogg"), 1),
        (SoundClip.At("Effects/paper-pop-down.ogg"), 1),
        (SoundClip.At("Effects/paper-wings.ogg"), 1),
    ];

    public static Template AtStart { get; } = Figure("PellixStartFue", "wave");

    public static Template AtEnd { get; } = Figure("PellixEndFue", "cheer");

    static Template Figure(string name, string greeting) =>
        new(name, made => Build(made, greeting), [Pellix.Front, .. sounds.Select(sound => sound.Clip)]);

    static void Build(StageObject figure, string greeting)
    {
        figure.Add(new SortingGroup { SortingLayer = new("Guidance", 800) });
        var voice = figure.Add(new SoundSource());
        PutDusk(figure);
        var pellix = figure.Put("Pellix", new Actor(Pellix.Front), new Vector2(0, Below));
        pellix.Object.LocalScale = new Vector3(Size, Size, 1);
        var body = new StateChart()
            .State("PopIn")
            .Entered(_ => ComeUp())
            .On("PopOut", "PopOut")
            .State("PopOut")
            .Entered(_ => Slide(pellix, Below, Ease.InBack));
        // Effects and speech share one sound source. The actor is given it only during HappyTalk,
        // which Speak sets after the arrival and clears before the parting sound.
        var mouth = new StateChart()
            .State("Quiet")
            .Entered(_ => pellix.Voice = null)
            .When("HappyTalk", true, "HappyTalk")
            .State("HappyTalk")
            .Entered(_ => pellix.Voice = voice)
            .When("HappyTalk", false, "Quiet");
        figure.Add(
            new PellixPSBAnimators(figure.Put("Body", new Animator(body)), figure.Put("Mouth", new Animator(mouth)))
        );
        figure.Add(new InGameFuePellix(sounds));

        void ComeUp()
        {
            Slide(pellix, Standing, Ease.OutBack);
            pellix.Play(greeting);
        }
    }

    /// <summary>
    /// Without a faded background Speak never sets 1, so the chart stays in Away and the closing 2
    /// changes nothing.
    /// </summary>
    static void PutDusk(StageObject figure)
    {
        var background = figure.Put("FadedBG", new BoxCollider { Size = new(100, 100) }).Object;
        var dusk = background.Put("Dusk", new DarkBackground(order: -1));
        background.Add(
            new Animator(
                new StateChart()
                    .State("Away")
                    .When("FadeState", 1, "Over")
                    .State("Over")
                    .Entered(_ => dusk.ShowDarkBackground())
                    .When("FadeState", 2, "Gone")
                    .State("Gone")
                    .Entered(_ => dusk.HideDarkBackground())
            )
        );
    }

    static void Slide(IPlaced piece, float y, Ease ease) => piece.MoveYTo(y, MovingSeconds, local: true).Eased(ease);
}
