using Corvanta.Look.Worlds;
using Corvanta.WorldScreens;
using Sounds = Corvanta.Zadarid.Platform.OX.OpeningAudioDB;

namespace Corvanta.Zadarid.Platform.OX;

/// <summary>
/// A scene of a child's first day in the classic half. It is told in chapters, and a child who has stopped in one of them
/// goes on there. All that stands on its island answers a tap, also while somebody speaks.
/// </summary>
[NeedsClassicChild]
public abstract class StoryScene(WorldPicture picture, Sounds music) : PlayedGame(new AudioDB<Sounds>())
{
    readonly Dictionary<string, WorldElement> things = [];
    readonly OpeningExperienceServices progress = new();
    readonly SoundSource narrator = new();
    CloudTransitionHandlerInUICanvas clouds = null!;

    protected Camera View { get; } = new();

    /// <summary>The island, which can move.</summary>
    protected StageObject Island { get; private set; } = null!;

    /// <summary>The way out, and at the end the way on.</summary>
    protected BackToWorld Back { get; private set; } = null!;

    /// <summary>From the first to the last. What is kept of the child is the name of the one it has begun.</summary>
    protected abstract IReadOnlyList<Func<Story>> Chapters { get; }

    /// <summary>Those before it have been told elsewhere.</summary>
    protected virtual int FirstChapter => 0;

    protected sealed override IEnumerable<Asset> CommonNeeds =>
        [
            .. base.CommonNeeds,
            .. CloudTransitionHandlerInUICanvas.Needs,
            picture.Sheet,
            .. picture.Moves.Sheets,
            StoryScenery.Sheet,
            Pellix.Front,
            .. WorldSounds.Of(World),
        ];

    string World => picture.Scene;

    string ChapterKey => $"{OpenedAs}_State";

    /// <summary>A thing by its name in the drawing.</summary>
    protected WorldElement this[string name] => things[name];

    protected IEnumerable<WorldElement> Things => things.Values;

    protected sealed override WayOut CastHalf(Canvas buttons)
    {
        Put("Volumes", new ChildsVolumes());
        Put("Camera", View).Object.Tag = Camera.MainTag;
        Island = Put("Island", narrator).Object;
        foreach (var (item, poses) in picture.Pieces)
            if (item.Kind == ' ')
                Island.Put("Scenery", new SpriteRenderer(poses[0]), Screen.Spot(0, 0));
            else
                Place(item, new Flipbook(poses, aloft: []));
        // A finger that lands beside everything goes through to the sky.
        Island.Child("Scenery")!.Add(Sparkling(Sounds.Rustle));
        clouds = Put("Clouds", new CloudTransitionHandlerInUICanvas());
        Back = BackToWorld.PutOn(buttons, clouds);
        Back.LeadsTo = OpeningExperienceServices.WayOut;
        return Back;
    }

    protected override void OnCreated() => clouds.TakeOver();

    protected sealed override Story Play()
    {
        progress.Save(OpeningExperienceServices.Checkpoint, OpenedAs);
        var begun = OpeningExperienceServices.Recall(ChapterKey);
        var first = Math.Max(FirstChapter, Chapters.ToList().FindIndex(chapter => chapter.Method.Name == begun));
        Report(hasEnded: false);
        GoOnFrom(first);
        music.Play();
        Hand.Speaks = false;
        yield return clouds.ClearCloud();
        foreach (var chapter in Chapters.Skip(first))
        {
            OpeningExperienceServices.Note(ChapterKey, chapter.Method.Name);
            yield return Wait.For(chapter());
        }
        Finish(isStageEmpty: true);
    }

    /// <summary>Puts everything where the chapters before this one have left it.</summary>
    protected abstract void GoOnFrom(int chapter);

    /// <summary>The story waits for a tap. A child that does nothing is asked again, and shown.</summary>
    protected Story AskToTap(Toy thing, Sounds words, Sounds reminder)
    {
        var hasReminded = false;
        Say(words);
        yield return Offer(thing.Tap(), Remind);
        FallSilent();
        AnalyticsSystemManager.LogAnalyticsObjectInteracted?.Invoke(World, thing.Object.Name);

        Beat Remind()
        {
            if (!hasReminded)
                Say(reminder);
            hasReminded = true;
            return Hand.Tap(thing, at: thing.Object.GetInChildren<Collider>()?.Bounds.Centre);
        }
    }

    protected override void OnCompleted()
    {
        OpeningExperienceServices.Note(ChapterKey, "");
        Report(hasEnded: true);
        Back.LeadsTo = OpeningExperienceServices.SceneAfter(OpenedAs);
    }

    /// <summary>The view comes closer to a place, or goes back.</summary>
    protected void LookAt(Vector2 middle, float size, float seconds)
    {
        View.ZoomTo(size, seconds).Eased(Ease.InOutSine);
        View.MoveTo(middle, seconds).Eased(Ease.InOutSine);
    }

    void Report(bool hasEnded) =>
        AnalyticsSystemManager.LogAnalyticsPropertiesVideoEvents?.Invoke(OpenedAs, hasEnded, 0, null);

    // Nobody explains anything while a story is told.
    void Place(WorldItem item, Flipbook book)
    {
        var thing = Island.Put(item.Name, book, book.Foot).Object;
        things[item.Name] = thing.Add(
            new WorldElement(WorldSounds.OfSurprise(World, item.Name), explainer: null, narrator)
        );
        if (item.Kind == 't')
            thing.Add(new Tappable { Tapped = { () => things[item.Name].Animate() } });
    }
}
