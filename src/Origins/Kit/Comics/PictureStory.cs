using Corvanta.Look.Cast;
using Corvanta.Look.Widgets;
using Corvanta.Look.Worlds.Travel;

namespace Corvanta.Zadarid.LostCompass;

/// <summary>
/// A story in pictures, which are pulled past on a strip of paper. Puppets play in each while it is told:
/// <c>NewPicture(ComicPlaces.Canada); barbara = PutActor(…); yield return Pull(); yield return Say();</c>
/// </summary>
/// <param name="table">Its lines, in the order in which they are said.</param>
/// <param name="places">Where it takes place.</param>
[HQ.NeedsTraveller]
public abstract class PictureStory(string table, params Sprite[] places) : Storyboard
{
    /// <summary>The edge of the paper on which the pictures are.</summary>
    const float Margin = 0.22f;

    // From the middle of a picture to the middle of the next.
    const float Apart = 16.4f;
    const float PullingSeconds = 0.9f;
    const float Breath = 0.45f;
    const int NodsBeforeItHappens = 4;
    const float SmallestTarget = 2;
    const string Pop = "paper-pop-up";

    static readonly SoundTable transition = SoundTable.Named("ComicTransition");

    // What they say to a finger. Whoever is missing here pops up like paper.
    static readonly Dictionary<string, string> voices = new()
    {
        ["Barbara"] = "wood-knock",
        ["Bunny"] = "bunny-silly",
        ["Cat"] = "kitten-mew",
        ["Elephant"] = "elephant-toot",
        ["Frog"] = "frog-croak",
        ["Mouse"] = "tiny-giggle",
        ["Pellix"] = "finch-chirp",
        ["Shelly"] = "bubble-blow",
        ["Vodo"] = "bot-tickled",
    };

    readonly SoundTable lines = SoundTable.Named(table);
    readonly SoundSource voice = new();
    readonly SoundSource music = new() { Volume = 0 };
    readonly SoundSource effects = new() { Group = Mixer.Effects };
    StageObject? before;
    int said;
    bool hasFinished;
    bool isWatched;

    protected override IEnumerable<Asset> Needs =>
        [
            ComicParts.Sheet,
            ZoreParts.Sheet,
            Pellix.Front,
            Friends.Vodo,
            Animals.Cat,
            Widget.Kit,
            transition,
            lines,
            .. voices.Values.Append(Pop).Select(Effect),
            .. places.Select(ComicPlaces.SheetOf),
        ];

    /// <summary>All that is put on stage belongs to it.</summary>
    protected StageObject Picture { get; private set; } = null!;

    /// <summary>Where the child goes when it has seen all, unless it came from its memories.</summary>
    protected abstract void GoOn();

    protected abstract Story Tell();

    /// <summary>For reports, at its beginning and its end.</summary>
    protected virtual void Report(bool hasEnded) =>
        AnalyticsSystemManager.LogAnalyticsPropertiesComic?.Invoke(hasEnded);

    protected sealed override void Cast()
    {
        Put("Paper", new SpriteRenderer(ComicParts.Paper), Screen.Spot(0, 0));
        Put("Volumes", new ChildsVolumes());
        Object.Add(voice);
        Object.Add(music);
        Object.Add(effects);
        var canvas = Put("Buttons", new Canvas { Order = PlayedGame.ButtonsOrder });
        canvas.PutRoundButton(Sign.Next, Canvas.Spot(1800, 1096), Colour.Teal, radius: 62).Clicked.Add(Finish);
    }

    protected sealed override Story Play()
    {
        Report(hasEnded: false);
        effects.Play(transition["Transition"]);
        music.Play(transition["Music"]);
        music.FadeTo(0.5f, 1);
        yield return Wait.For(Tell());
        yield return Wait.Seconds(1);
        Finish();
    }

    /// <summary>Only the first call counts: a child may turn on before the end.</summary>
    protected void Finish()
    {
        if (hasFinished)
            return;
        hasFinished = true;
        voice.Stop();
        music.FadeTo(0, 0.5f);
        effects.Play(transition["Transition"]);
        Report(hasEnded: true);
        Object.Add(Cue.End());
        // Whoever has come from its memories expects to come back.
        if (SceneBefore.Name == Data.Memories)
            LoadSceneWithCanvasFading.LoadNextSceneWithCanvasFade(Data.Memories, LoadSceneWithCanvasFading.BLUE);
        else
            GoOn();
    }

    /// <summary>Begins a picture, which waits beside the one before it until it is pulled in.</summary>
    /// <param name="zoom">From 1, for all of the place, to 1.5.</param>
    /// <param name="x">The point of the place that a closer look keeps where it is.</param>
    /// <param name="light">Tints it, as for the night.</param>
    protected void NewPicture(Sprite place, float zoom = 1, float x = 960, float y = 700, string light = "#FFFFFF")
    {
        before = Picture;
        var middle = new Vector2(before == null ? 0 : Apart, 0);
        Picture = Put("Picture", new Panel(16 - 2 * Margin, 10 - 2 * Margin), middle).Object;
        Picture.Add(new Clipping());
        var backdrop = Picture.Put(
            "Place",
            new SpriteRenderer(place) { Colour = light },
            (1 - zoom) * Screen.Spot(x, y) + zoom * Screen.Spot(0, 0)
        );
        backdrop.Object.LocalScale = new Vector3(zoom, zoom, 1);
    }

    /// <summary>The new picture comes in, and takes the place of the one before.</summary>
    protected Story Pull()
    {
        if (before != null)
        {
            effects.Play(transition["Transition"]);
            before.MoveBy(new Vector2(-Apart, 0), PullingSeconds).Eased(Ease.InOutCubic);
            yield return Picture.MoveXTo(0, PullingSeconds).Eased(Ease.InOutCubic);
            before.Destroy();
        }
        yield return Wait.Seconds(0.2f);
    }

    /// <summary>The next line. Over when it has been heard.</summary>
    protected Story Say()
    {
        yield return voice.Play(lines.Entries[said++]);
        yield return Wait.Seconds(Breath);
    }

    /// <summary>The same, while others go on with what they do.</summary>
    protected Beat Telling() => StartRoutine(Say());

    /// <summary>
    /// The child's turn: the story goes on when it touches this, which nods to it. For one that only watches, it goes on by
    /// itself, as a film does.
    /// </summary>
    protected Story Await(IPlaced thing)
    {
        // A small finger lands beside a small thing.
        if (
            thing.Object.GetInChildren<Collider>() == null
            && thing.Object.Get<SpriteRenderer>()?.LocalBounds is { } box
        )
            thing.Object.Add(
                new BoxCollider { Size = Vector2.Max(box.Size, new(SmallestTarget)), Offset = box.Centre }
            );
        var touched = (thing.Object.Get<Tappable>() ?? LetHop(thing)).Tap();
        var hint = thing.Object.Add(Cue.Hint());
        Sound("hint");
        for (var nod = 0; nod < NodsBeforeItHappens && !touched.IsOver; nod++)
        {
            thing.PunchScale(0.13f, 1, vibrato: 3);
            yield return Wait.Any(touched, Wait.Seconds(Patience.LongestSilence / NodsBeforeItHappens));
        }
        hint.Destroy();
    }

    /// <summary>With the feet at a place of the picture. It hops when it is tapped.</summary>
    protected Actor PutActor(
        Puppet puppet,
        float x,
        float y,
        float size = 1.3f,
        string speaksAs = "",
        string looks = ""
    )
    {
        var actor = Picture.Put(puppet.Name, new Actor(puppet), Screen.Spot(x, y)).Wear(looks);
        actor.Object.LocalScale = new Vector3(size, size, 1);
        actor.Object.Add(new BoxCollider(1.8f, 2.2f) { Offset = new(0, 1) });
        LetHop(actor, voices.GetValueOrDefault(puppet.Name, Pop));
        if (speaksAs != "")
            actor.SpeaksAs(speaksAs);
        return actor;
    }

    /// <summary>It answers every finger.</summary>
    protected Tappable LetHop(IPlaced thing, string sound = Pop)
    {
        var tappable = thing.Object.Add(new Tappable());
        tappable.Tapped.Add(() =>
        {
            Sound(sound);
            thing.PunchScale(0.12f, 0.4f);
        });
        return tappable;
    }

    protected Actor PutPellix(float x, float y, float size = 1.3f) => PutActor(Pellix.Front, x, y, size, "Pellix");

    /// <summary>Pellix in his box, with beating wings.</summary>
    protected StageObject PutFlyingBox(float x, float y, float size = 1)
    {
        var box = PutThing(ComicParts.Flying[0], x, y, size);
        var picture = box.Need<SpriteRenderer>();
        var beats = ComicParts.Flying;
        Tween
            .Over(picture, 0.4f, share => picture.Sprite = beats[(int)(share * beats.Length) % beats.Length])
            .Eased(Ease.Linear)
            .Forever();
        return box;
    }

    protected StageObject PutThing(Sprite sprite, float x, float y, float size = 1, float angle = 0)
    {
        var thing = Picture.Put(sprite.Name, new SpriteRenderer(sprite), Screen.Spot(x, y)).Object;
        thing.LocalScale = new Vector3(size, size, 1);
        thing.LocalAngle = angle;
        return thing;
    }

    /// <summary>From now on it hangs from above, and its thread goes along with it.</summary>
    protected static StageObject Hang(StageObject thing)
    {
        var top = thing.Need<SpriteRenderer>().LocalBounds.Max.Y;
        thing.Put("Thread", new SpriteRenderer(ComicParts.Thread), new Vector2(0, top - 0.06f));
        return thing;
    }

    /// <summary>Somebody holds it, and moves it along.</summary>
    /// <param name="at">From the shoulder, or the hand of those who have one.</param>
    protected static StageObject Hold(Actor actor, StageObject thing, Vector2 at, string arm = "armR")
    {
        thing.SetParent(actor.Pin(arm));
        thing.LocalPosition = new Vector3(at, 0);
        return thing;
    }

    /// <summary>The compass, whose needle is its child.</summary>
    protected StageObject PutCompass(float x, float y, float size = 1, float needle = 0)
    {
        var compass = PutThing(ComicParts.Compass, x, y, size);
        compass.Put("Needle", new SpriteRenderer(ComicParts.Needle)).Object.LocalAngle = needle;
        return compass;
    }

    /// <summary>So many zore, floating about in a part of the picture.</summary>
    protected List<StageObject> PutZore(int count, float x, float y, float width, float height)
    {
        var zore = new List<StageObject>();
        for (var i = 0; i < count; i++)
        {
            var place = (X: x + width * (i * 0.618f % 1 - 0.5f), Y: y + height * (i * i * 0.317f % 1 - 0.5f));
            var one = PutThing(ZoreParts.Zore, place.X, place.Y, 0.5f + i * 0.29f % 0.5f);
            one.MoveBy(new Vector2(0.2f, 0.35f), 0.9f + i * 0.13f % 0.6f, local: true)
                .Eased(Ease.InOutSine)
                .ThereAndBack()
                .Forever();
            zore.Add(one);
        }
        return zore;
    }

    /// <summary>Here and there in turn, as long as the picture lasts.</summary>
    protected static void Sway(StageObject thing, float degrees, float seconds = 1.2f)
    {
        thing.LocalAngle -= degrees / 2;
        thing.TurnBy(degrees, seconds).Eased(Ease.InOutSine).ThereAndBack().Forever();
    }

    protected void Sound(string effect) => effects.Overlay(Effect(effect));

    // All in the picture look at a finger.
    protected sealed override void Update()
    {
        if (Picture == null || !Input.IsPressed && !isWatched)
            return;
        isWatched = Input.IsPressed;
        foreach (var actor in Picture.AllInChildren<Actor>())
            if (isWatched)
                actor.LookAt(Input.InWorld);
            else
                actor.Gaze = default;
    }

    static SoundClip Effect(string name) => SoundClip.At($"Effects/{name}.ogg");
}
