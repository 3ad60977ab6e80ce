using static Corvanta.Zadarid.MiniMission.Data;

namespace Corvanta.Zadarid.Passport;

/// <summary>
/// A passport of paper: its cover folds open, and its pages turn. Eight stamps lie open at a time. What is not there
/// yet has an empty place.
/// </summary>
public sealed class PassportBook : Component
{
    public const int stampsPerSpread = 2 * PassportParts.OnAPage;

    const float FoldingSeconds = 0.28f;
    const float BeforeStory = 0.8f;

    // The cover, or a page that folds over.
    const float InFront = -0.1f;
    const float Behind = 0.1f;

    static readonly SoundTable sounds = SoundTable.Named(nameof(PassportController));
    static readonly SoundTable places = SoundTable.Named($"{nameof(PassportStamp)}.places");
    static readonly SoundTable stories = SoundTable.Named($"{nameof(PassportStamp)}.stories");

    readonly SoundSource voice = new();
    readonly SoundSource effects = new() { Group = Mixer.Effects };
    StageObject cover = null!;
    StageObject? left;
    StageObject? right;
    Beat said = Wait.Frame;
    Routine? telling;
    string? told;
    bool isEmptyTold;

    public static Asset[] Needs => [PassportParts.Sheet, .. PassportStamp.Needs, sounds, places, stories];

    /// <summary>By their places, counted from the first page. Those that are missing are absent.</summary>
    public IReadOnlyList<StampData?> Stamps { get; set; } = [];

    /// <summary>Who tells the child about its stamps, if somebody is there to be seen.</summary>
    public Func<SoundEntry, Beat>? Guide { get; set; }

    /// <summary>The child has tapped what is in it.</summary>
    public bool HasTold => telling != null;

    /// <summary>Counted from 0.</summary>
    public int Page { get; private set; }

    public int LastPage => Math.Max(0, (Stamps.Count - 1) / stampsPerSpread);

    public bool IsOpen { get; private set; }

    /// <summary>The pages move; it is not the moment to turn one.</summary>
    public bool IsTurning { get; private set; }

    /// <summary>Where a stamp lies, if its page is open.</summary>
    public StageObject? PlaceOf(int stamp) =>
        stamp / stampsPerSpread != Page ? null
        : stamp % stampsPerSpread < PassportParts.OnAPage ? left?.Child(stamp % PassportParts.OnAPage)
        : right?.Child(stamp % PassportParts.OnAPage);

    public Story Open(int page)
    {
        IsTurning = true;
        Page = page;
        Sound("PassportOpen");
        right = PutPage(1);
        right.LocalPosition = new Vector3(0, 0, Behind);
        this.MoveXTo(0, 2 * FoldingSeconds, local: true).Eased(Ease.InOutSine);
        yield return cover.ScaleXTo(0, FoldingSeconds).Eased(Ease.InSine);
        cover.IsOn = false;
        left = PutPage(-1);
        yield return Unfold(left);
        (IsOpen, IsTurning) = (true, false);
    }

    public Story Close()
    {
        IsTurning = true;
        Sound("PageTurnLeft");
        yield return left!.ScaleXTo(0, FoldingSeconds).Eased(Ease.InSine);
        left!.Destroy();
        cover.IsOn = true;
        this.MoveXTo(Closed, 2 * FoldingSeconds, local: true).Eased(Ease.InOutSine);
        yield return cover.ScaleXTo(1, FoldingSeconds).Eased(Ease.OutSine);
        right!.Destroy();
        IsOpen = IsTurning = false;
    }

    /// <summary>Beyond its first and last pages, nothing happens.</summary>
    public Story Turn(int by)
    {
        if (!IsOpen || IsTurning || Page + by < 0 || Page + by > LastPage)
            yield break;
        IsTurning = true;
        telling?.Stop();
        Page += by;
        Sound(by > 0 ? "PageTurnRight" : "PageTurnLeft");
        var (folding, other) = by > 0 ? (right!, left!) : (left!, right!);
        folding.LocalPosition = new Vector3(0, 0, InFront);
        var behind = PutPage(by);
        yield return folding.ScaleXTo(0, FoldingSeconds).Eased(Ease.InSine);
        folding.Destroy();
        var inFront = PutPage(-by);
        inFront.LocalPosition = new Vector3(0, 0, InFront);
        yield return Unfold(inFront);
        other.Destroy();
        inFront.LocalPosition = Vector3.Zero;
        (left, right) = by > 0 ? (inFront, behind) : (behind, inFront);
        IsTurning = false;
    }

    /// <summary>It lies there shut, with its cover in the middle.</summary>
    protected override void OnCreated()
    {
        Object.Add(effects);
        Object.Add(voice);
        cover = Object.Put("Cover", new SpriteRenderer(PassportParts.Cover)).Object;
        cover.Put(
            "Name",
            new TextRenderer(ModuleRegistry.Instance.GetModule<IUserDataService>().CurrentChild?.name ?? "", 0.6f)
            {
                Colour = Colour.Cream,
                Area = new Vector2(4.8f, 0.9f),
                AutoSize = (0.2f, 0.6f),
                Wraps = false,
            },
            PassportParts.PlaceOfName
        );
        Object.LocalPosition = new Vector3(Closed, 0, -1);
    }

    /// <summary>
    /// Which place a stamp is from, and then something about it. Who taps one after the other hears their names, and
    /// nothing is cut off; who taps one again and again hears it to its end.
    /// </summary>
    internal void Tell(string world)
    {
        if (world == told && telling is { IsRunning: true })
            return;
        told = world;
        telling?.Stop();
        telling = StartRoutine(Told());

        Story Told()
        {
            yield return said;
            if (Guide == null && Ducking.IsAnyoneHeard(except: voice))
                yield break;
            yield return said = Say(places[world]);
            yield return Wait.Seconds(BeforeStory);
            if (!Ducking.IsAnyoneHeard())
                yield return said = Say(stories[world]);
        }
    }

    internal void Sound(string name) => effects.Play(sounds[name]);

    static float Closed => -345 / Screen.PixelsPerUnit;

    static Tween Unfold(StageObject page)
    {
        page.LocalScale = new Vector3(0, 1, 1);
        return page.ScaleXTo(1, FoldingSeconds).Eased(Ease.OutSine);
    }

    Beat Say(SoundEntry line) => Guide?.Invoke(line) ?? voice.Play(line);

    StageObject PutPage(int side)
    {
        var page = new StageObject(side > 0 ? "Right page" : "Left page", Object);
        page.Add(new SpriteRenderer(side > 0 ? PassportParts.RightPage : PassportParts.LeftPage));
        var first = Page * stampsPerSpread + (side > 0 ? PassportParts.OnAPage : 0);
        for (var place = 0; place < PassportParts.OnAPage; place++)
        {
            var spot = new StageObject($"Place {first + place}", page)
            {
                LocalPosition = new Vector3(PassportParts.PlaceOf(place, side), 0),
            };
            if (Stamps.ElementAtOrDefault(first + place) is { } stamp)
                spot.Put(stamp.stampName, new PassportStamp(stamp.stampName, stamp.timeStamp));
            else
                PutPrint(spot);
        }
        return page;
    }

    void PutPrint(StageObject spot)
    {
        var print = spot.Put("Print", new SpriteRenderer(PassportParts.Print));
        print.Object.Add(new Tappable()).Tapped.Add(Answer);

        void Answer()
        {
            Sound("DateTyped");
            print.PunchScale(0.2f, 0.5f, vibrato: 3);
            // Once is enough: there are many of them. And it interrupts nobody.
            if (isEmptyTold || Ducking.IsAnyoneHeard())
                return;
            isEmptyTold = true;
            Tell("Empty");
        }
    }
}
