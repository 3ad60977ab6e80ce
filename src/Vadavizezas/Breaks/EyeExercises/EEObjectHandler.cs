/*
 * Builds the room of the eye exercises and runs one visit to it. StartExercise moves the caller's
 * pictures back and starts the routine, which lowers the room, shows a sign, plays the exercise
 * whose number is stored for the child, shows the other sign and lifts the room away. It then
 * stores the next number, puts the pictures back and lets EyeExercises destroy the room and call
 * the caller. If the room is destroyed earlier, OnDestroyed puts the pictures back instead.
 */
using Corvanta.Look;
using Corvanta.Look.Cast;
using Corvanta.Look.Screens;

namespace Corvanta.Vadavizeza.EyeExercise;

/// <summary>A quiet room is let down in front of the stage, and Pellix leads through the child's next exercise.</summary>
public sealed partial class EEObjectHandler : Component, IPressed
{
    public const string Address = "EyeExercisesPrefab";

    /// <summary>With the child's id, a setting: the number of its next exercise.</summary>
    public const string excercisesAlreadyDone = "EyeExcercisesAlreadyDone_";

    const int StepBack = 100;
    const float PellixSize = 1.9f;

    // In virtual pixels: wings are small, and on their way.
    const float Nearby = 30;

    static readonly SoundTable lines = SoundTable.Named(nameof(EEObjectHandler));
    static readonly SoundClip drop = SoundClip.At("Effects/thread-drop.ogg");
    static readonly SoundClip chirp = SoundClip.At("Effects/finch-chirp.ogg");
    static readonly SoundClip wings = SoundClip.At("Effects/paper-wings-small.ogg");
    static readonly (string Name, Sprite Picture, SoundClip Call)[] visitors =
    [
        ("Owl", RestScenery.Owl, SoundClip.At("Effects/owl-hoot.ogg")),
        ("Frog", RestScenery.Frog, SoundClip.At("Effects/frog-croak.ogg")),
        ("Cat", RestScenery.Cat, SoundClip.At("Effects/kitten-mew.ogg")),
        ("Bunny", RestScenery.Bunny, SoundClip.At("Effects/bunny-yoo-hoo.ogg")),
    ];
    static readonly Vector2 rug = Canvas.Spot(760, 1090);
    /// <summary>
    /// More than a screen's height up, where the room waits before and after.
    /// </summary>
    static readonly Vector2 aloft = new(0, Screen.Height + 120);

    readonly SoundSource voice = new();
    readonly SoundSource effects = new() { Group = Mixer.Effects };
    /// <summary>
    /// In order of arrival; OnPressed searches from the end, so the latest guest answers where two
    /// overlap.
    /// </summary>
    readonly List<(Image Paper, SoundClip Call)> guests = [];
    /// <summary>
    /// What was really lowered or hidden, and so has to be put back. Empty when nothing is owed.
    /// </summary>
    List<Renderer> steppedBack = [];
    Panel room = null!;
    Actor pellix = null!;
    Image view = null!;
    Image shade = null!;
    Actor leftHand = null!;
    Actor rightHand = null!;

    [BuiltIn(Address)]
    public static Template Template { get; } =
        new(
            Address,
            made => made.Add(new EEObjectHandler()).Build(),
            [
                RestScenery.Sheet,
                Pellix.Front,
                PointingHand.Stick,
                lines,
                drop,
                chirp,
                wings,
                .. visitors.Select(visitor => visitor.Call),
            ]
        );

    /// <summary>The sign that is shown before the exercise: an eye that is shut.</summary>
    public Image breakTime { get; private set; } = null!;

    /// <summary>And after it: an eye that is open.</summary>
    public Image breakOver { get; private set; } = null!;

    public List<StageObject> objOnTopEENeedToShow { get; private set; } = [];

    /// <summary>
    /// The position in this list is the number kept in the child's setting, so another order
    /// changes which exercise comes next.
    /// </summary>
    Func<Story>[] Exercises => [NearAndFar, Blinking, Following, Palming];

    public void StartExercise(List<StageObject> objects, Action callback)
    {
        // Has to be set first, since the next call gathers its pictures from this list.
        objOnTopEENeedToShow = objects;
        UpdateSpritesLayerOrder(pushBack: true);
        StartRoutine(StartRandomExercise(callback));
    }

    /// <summary>
    /// Nothing here is to be tapped, but whoever is answers with its own call. Behind shut lids that is heard, and there is
    /// nothing to look at.
    /// </summary>
    public void OnPressed(Pointer pointer)
    {
        // Without a match this is an empty pair, with neither paper nor call, which leads to the
        // chirp and on to Pellix or the view.
        var guest = guests.FindLast(each => IsMeant(each.Paper));
        effects.Play(guest.Call ?? chirp);
        if (shade.Colour.A > 0)
            return;
        if (guest.Paper != null)
            Shake(guest.Paper, 16);
        else if (IsMeant(pellix))
            Shake(pellix, 12);
        else
        {
            pointer.Sparkle();
            Rustle(view);
        }

        // The extent is grown by Nearby on its sides, so a near miss still counts.
        bool IsMeant(IPlaced who) => Sight.Extent(who.Object).Grown(Nearby).Contains(pointer.Position);
    }

    /// <summary>Lowers the caller's pictures and hides its words, or puts exactly those back.</summary>
    public void UpdateSpritesLayerOrder(bool pushBack)
    {
        // Gathered only on the way back, so the return touches the same pictures whatever has
        // changed since. Distinct matters when the given objects lie within each other: a picture
        // of order 5 found twice would go to -195 and not to -95. Two calls with true in a row
        // would lose the hidden words, as StepsBack passes over texts that are off.
        if (pushBack)
            steppedBack =
            [
                .. objOnTopEENeedToShow
                    .SelectMany(each => each.AllInChildren<Renderer>(includeInactive: true))
                    .Distinct()
                    .Where(StepsBack),
            ];
        foreach (var picture in steppedBack)
            if (picture is TextRenderer)
                picture.Enabled = !pushBack;
            else
                picture.Order += pushBack ? -StepBack : StepBack;
        // Makes a second return do nothing. At a normal end both the routine and OnDestroyed ask
        // for it, and the orders would otherwise rise by another 100.
        if (!pushBack)
            steppedBack.Clear();
    }

    /// <summary>Despite its name, it shows them in turn.</summary>
    public Story StartRandomExercise(Action callback)
    {
        // Made once, so the next number is stored for the child who began, even if another is
        // chosen meanwhile.
        var key = excercisesAlreadyDone + DataSystem.ChildId;
        Log.Info($"Eye Exercises currentExercisesNeedToShow :: {key}");
        // A number outside the list starts again at the first: with four exercises 3 stays 3,
        // while 4 or -1 becomes 0.
        var index = Settings.GetInt(key) is >= 0 and var stored && stored < Exercises.Length ? stored : 0;

        effects.Overlay(drop);
        yield return room.SlideTo(Vector2.Zero, 0.8f).Eased(Ease.OutCubic);
        yield return Wait.For(Announce(breakTime, "wave", "introTimelineObject"));
        yield return Wait.For(Exercises[index]());
        yield return Wait.For(Announce(breakOver, "cheer", "outroTimelineObject"));
        yield return room.SlideTo(aloft, 0.6f).Eased(Ease.InCubic);

        // After 3 comes 0. This is reached only at the end, so an exercise that was broken off
        // comes again next time.
        index = (index + 1) % Exercises.Length;
        Log.Info($"Eye Exercises set  currentExercisesNeedToShow :: {index}");
        Settings.SetInt(key, index);
        UpdateSpritesLayerOrder(pushBack: false);
        // Comes last, because it destroys this object and then calls back.
        EyeExercises.DestroyExercise(callback);
    }

    protected override void OnDestroyed() => UpdateSpritesLayerOrder(pushBack: false);

    /// <summary>
    /// Pictures on a canvas stay as they are. Texts that are already off are left out, or the
    /// return would switch on words that the caller had hidden.
    /// </summary>
    static bool StepsBack(Renderer picture) =>
        picture.Object.GetInParents<Canvas>() == null && picture is not TextRenderer { Enabled: false };

    void Build()
    {
        var canvas = Object.Add(new Canvas { Order = BreakSlot.InFront });
        // A clear image over the whole screen, there to catch presses that would otherwise go to
        // what lies behind.
        canvas.Put("Sheet", Panel.Whole(), new Image { Colour = Rgba.Clear });
        room = canvas.Object.Put("Room", new Panel(), aloft);
        room.PutPaper("Wall", RestScenery.Wall, Canvas.Spot(0, 0));
        view = room.PutPaper("Sun", RestScenery.Sun, Canvas.Spot(1560, 250));
        room.PutPaper("Window", RestScenery.Window, Canvas.Spot(1470, 470));
        pellix = room.PutActor("Pellix", new Actor(Pellix.Front) { Voice = voice }, rug, PellixSize);
        // The hands hang on the canvas and not in the room, so they do not slide with it and wait
        // below until an exercise brings them.
        leftHand = canvas.PutActor(
            "Left hand",
            new Actor(PointingHand.Stick) { HasShadow = false, FacesLeft = true },
            below,
            1.4f
        );
        rightHand = canvas.PutActor("Right hand", new Actor(PointingHand.Stick) { HasShadow = false }, below, 1.4f);
        breakTime = room.PutPaper("Break time", RestScenery.ShutEye, Canvas.Spot(280, -700));
        breakOver = room.PutPaper("Break over", RestScenery.OpenEye, Canvas.Spot(280, -700));
        // Starts with an alpha of 0, which OnPressed takes for open eyes, and catches nothing, so
        // presses reach what it covers.
        shade = canvas.Put("Shade", Panel.Whole(), new Image { Colour = "#3A1F5200", Catches = false });
        Object.Add(voice);
        Object.Add(effects);
    }

    /// <summary>
    /// Waits for both the motion and the line, whichever is longer, and then until the sign has
    /// gone up again.
    /// </summary>
    Story Announce(Image sign, string motion, string line)
    {
        // An exercise may end with his eyes turned aside, as NearAndFar does.
        pellix.Gaze = default;
        sign.MoveTo(Canvas.Spot(280, 0), 0.6f, local: true).Eased(Ease.OutBack);
        Rustle(sign);
        yield return Wait.All(pellix.Play(motion), voice.Play(lines[line]));
        yield return sign.MoveTo(Canvas.Spot(280, -700), 0.5f, local: true).Eased(Ease.InBack).After(0.4f);
    }

    static void Shake(IPlaced who, float degrees)
    {
        // Only from upright, so quick taps do not pile one swing on another.
        if (who.Object.LocalAngle == 0)
            who.PunchTurn(degrees, 0.8f, vibrato: 4);
    }

    static void Rustle(Image hanging)
    {
        if (hanging.Object.LocalAngle == 0)
            hanging.PunchTurn(5, 1.8f, vibrato: 2);
    }
}
