using System.Text;
using Corvanta.Look.Classic.ArtStudio;
using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>
/// A doll whose strings of beads come off one by one, large enough for small fingers. A check mark at the end of the string
/// sends it back, and the next one comes. Once all have been out, the child takes whichever it likes.
/// </summary>
sealed partial class BeadMan(Course course, int activity) : Technique(course, activity)
{
    const int Wide = 980;
    const int High = 210;
    const float RoomForMark = 130;
    const float MovingSeconds = 0.55f;
    const float StartDelay = 1.6f;
    const float SecondsToTheWave = 3;
    const float SecondsToTheMark = 5;

    static readonly Vector2 middle = new(Sketches.Side / 2f);
    static readonly SKImage tray = Garland.Link(Wide / 2f, DrawTray);
    static readonly FillInData white = new() { col = Tint.Of("#FFF8EA"), ridavID = "Round" };

    readonly PaintLayer large = new(Wide, High, Screen.PixelsPerUnit) { Order = 5 };
    readonly HashSet<int> visited = [];
    readonly PaintCupboard images = new();
    Dictionary<string, FillInData> beads = [];
    readonly Past<Dictionary<string, FillInData>> past = new();
    SpriteRenderer mark = null!;
    BeadRow? row;
    BeadRow? asked;
    double threadedAt;
    bool isMoving;
    bool isWaving;

    /// <summary>Her face when she is glad.</summary>
    public required Sprite Glad { get; init; }

    /// <summary>At the end of each string: that one is done.</summary>
    public required Sprite Mark { get; init; }

    public override bool HasPlacedSomethingOnCanvas => beads.Count > 0;

    public override bool CanUndo => !past.IsEmpty;

    public override bool IsComplete => beads.Count >= BeadRow.All.Sum(each => each.Count);

    public override IReadOnlyList<Vector2> Example
    {
        get
        {
            if (row is not { } current)
                return [middle + (BeadRow.All.FirstOrDefault(HasWhite) ?? BeadRow.All[0]).PlaceOf(2)];
            var next = Enumerable
                .Range(0, current.Count)
                .Where(bead => !beads.ContainsKey(current.NameOf(bead)))
                .ToList();
            // One finger colours a whole string.
            return next.Count == 0
                ? [PlaceOfCheck!.Value]
                : [.. next.Select(bead => middle + OutAt + PlaceOf(current, bead))];
        }
    }

    /// <summary>While a string is out.</summary>
    public Vector2? PlaceOfCheck => row == null ? null : middle + OutAt + PlaceOfMark;

    protected override (int Colours, int Tools) Wanted => (2, 0);

    protected override string Extension => ArtFiles.Listed;

    // The strings that can be taken off.
    protected override SKPath? Ground =>
        row != null || isMoving ? null : Craft.Join([.. BeadRow.All.Select(each => each.Around(middle))]);

    // Below its row, so that all that is done can be seen.
    Vector2 OutAt => new(0, row!.Y + 60);

    static Vector2 PlaceOfMark => new(Wide / 2f - 70, 0);

    public override Story ClearAway()
    {
        yield return Wait.While(() => isMoving);
        yield return Wait.For(GoBack());
        Sounds.Play("SA_DollMove");
    }

    /// <summary>Strings that hang on the doll wave, one after the other.</summary>
    public override bool Stir()
    {
        if (row == null && !isMoving && !isWaving)
            StartRoutine(Wave());
        return row == null;
    }

    public override Story PlayEndAnimation()
    {
        Sounds.Play("SA_End");
        var face = ShowGlad();
        var colours = Tools.Where(tool => tool.IsColour).ToArray();
        for (var round = 0; round < 14; round++)
        {
            foreach (var each in BeadRow.All)
                Show(
                    each,
                    bead =>
                        Find(each, bead) with
                        {
                            col = Tint.Of(colours[(each.Number + bead + round) % colours.Length].Colour),
                        }
                );
            // She dances with her beads.
            if (round % 2 == 0)
                Paper.TurnTo(round % 4 == 0 ? 4 : -4, 0.3f).Eased(Ease.InOutSine);
            yield return Wait.Seconds(0.16f);
        }
        Paper.TurnTo(0, 0.3f);
        ShowAll(BeadRow.All);
        face.Destroy();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Put("String", large).Object.IsOn = false;
        mark = large.Object.Put("Mark", new SpriteRenderer(Mark) { Order = 6 }, PlaceOfMark / Screen.PixelsPerUnit);
        ShowAll(BeadRow.All);
        StartRoutine(BringAll());
    }

    protected override async Task LoadData(byte[] bytes)
    {
        var stored = await Workers.Run(() => RecordXml.Read<FillInActData>(Encoding.UTF8.GetString(bytes)));
        foreach (var entry in stored!.data)
            beads[entry.name] = entry;
        ShowAll(BeadRow.All.Where(HasColour));
    }

    protected override Func<byte[]> Pack()
    {
        FillInData[] all = [.. beads.Values];
        return () => Encoding.UTF8.GetBytes(RecordXml.Write(new FillInActData { data = all, total = all.Length }));
    }

    protected override Stroke? Enter(Vector2 place) =>
        isMoving ? null
        : row != null ? new Steady(new Threading(this))
        : BeadRow.At(place - middle) is { } wanted ? new Taking(this, wanted)
        : null;

    protected override void Remember() => past.Add(new(beads));

    protected override bool TakeBack()
    {
        var before = past.Take();
        if (before.Count == beads.Count && !before.Except(beads).Any())
            return false;
        beads = before;
        if (row != null)
            ShowLarge();
        ShowAll(BeadRow.All);
        return true;
    }

    // Each comes out once by itself, so that none is forgotten.
    Story BringAll()
    {
        yield return Wait.Seconds(StartDelay);
        foreach (var each in BeadRow.All)
        {
            yield return Wait.While(() => row != null || asked != null || isMoving || IsClosed);
            if (!visited.Contains(each.Number) && HasWhite(each))
                yield return Wait.For(ComeOut(each));
        }
        yield return Wait.While(() => row != null || isMoving);
        yield return Wait.Seconds(SecondsToTheWave);
        if (!IsClosed)
            Stir();
    }

    // Any of them can be taken now.
    Story Wave()
    {
        const float Larger = 1.12f;
        isWaving = true;
        Sounds.Play("SA_BeadRowScaling");
        foreach (var each in BeadRow.All)
        {
            Show(each, bead => Find(each, bead), Larger);
            yield return Wait.Seconds(0.14f);
            Show(each, bead => Find(each, bead));
        }
        isWaving = false;
    }

    // It calls once the child has rested, and not again before another bead.
    Story CallMark()
    {
        var mine = threadedAt = Clock.Time;
        yield return Wait.Seconds(SecondsToTheMark);
        if (mine != threadedAt || row is not { } current || isMoving || !HasColour(current))
            yield break;
        Sounds.Play("SA_DestinationHighlight");
        mark.PunchScale(0.2f, 0.8f, vibrato: 3);
    }

    Story ComeOut(BeadRow wanted)
    {
        (row, isMoving) = (wanted, true);
        visited.Add(wanted.Number);
        ShowLarge();
        ShowMark();
        var home = Page.PlaceOf(middle + new Vector2(0, wanted.Y));
        large.Object.IsOn = true;
        large.Object.LocalPosition = new Vector3(home, 0);
        large.ScaleTo(wanted.HalfWidth * 2 / Wide);
        Sounds.Play("SA_BeadsOut");
        large.ScaleTo(1, MovingSeconds).Eased(Ease.OutBack);
        yield return large.MoveTo(Page.PlaceOf(middle + OutAt), MovingSeconds, local: true).Eased(Ease.InOutSine);
        isMoving = false;
    }

    // It can be tapped as soon as one bead has a colour.
    void ShowMark() => mark.Colour = row != null && HasColour(row) ? Rgba.White : "#B9B0A8";

    Story GoBack()
    {
        if (row is not { } current)
            yield break;
        isMoving = true;
        Sounds.Play("SA_TickTapped");
        large.ScaleTo(current.HalfWidth * 2 / Wide, MovingSeconds);
        yield return large
            .MoveTo(Page.PlaceOf(middle + new Vector2(0, current.Y)), MovingSeconds, local: true)
            .Eased(Ease.InOutSine);
        large.Object.IsOn = isMoving = false;
        row = null;
        if (HasWhite(current))
            yield break;
        var face = ShowGlad();
        yield return Wait.Seconds(1.2f);
        face.Destroy();
    }

    // Another one is wanted, also one that was done already.
    Story Swap(BeadRow wanted)
    {
        asked = wanted;
        StartRoutine(GoBack());
        yield return Wait.While(() => row != null || isMoving);
        asked = null;
        yield return Wait.For(ComeOut(wanted));
    }

    StageObject ShowGlad() => Paper.Put("Glad", new SpriteRenderer(Glad) { Order = 4 }).Object;

    void Thread(int bead)
    {
        // A bead is felt even if it stays as it was.
        if (!Tool.IsEraser)
            Sounds.Play("SFX_Tap");
        var name = row!.NameOf(bead);
        var now = Tool.IsEraser
            ? null
            : new FillInData
            {
                name = name,
                col = Tint.Of(Pot.Colour),
                ridavID = Tool.Name,
            };
        if (beads.GetValueOrDefault(name) == now)
            return;
        if (now == null)
            beads.Remove(name);
        else
            beads[name] = now;
        CountUse(withColour: !Tool.IsEraser);
        Show(row, each => Find(row, each));
        StartRoutine(CallMark());
    }

    /// <summary>Over the beads of the string, or onto its check mark.</summary>
    sealed class Threading(BeadMan doll) : Stroke
    {
        int last = -1;
        bool isShown;

        public override void MoveTo(Vector2 place)
        {
            if (doll.row is not { } row || doll.isMoving)
                return;
            var at = place - middle - doll.OutAt;
            if (Math.Abs(at.Y) > High / 2f)
            {
                if (last < 0 && !isShown && BeadRow.At(place - middle) is { } other && other != row)
                    doll.StartRoutine(doll.Swap(other));
                else
                    ShowString();
                return;
            }
            if (last < 0 && Vector2.Distance(at, PlaceOfMark) < 66)
            {
                if (doll.HasColour(row))
                    doll.StartRoutine(doll.GoBack());
                else
                    ShowString();
                return;
            }
            var bead = Enumerable.Range(0, row.Count).MinBy(each => Math.Abs(PlaceOf(row, each).X - at.X));
            if (bead == last)
                return;
            if (Math.Abs(PlaceOf(row, bead).X - at.X) > RadiusOf(row) * 1.2f)
            {
                ShowString();
                return;
            }
            last = bead;
            doll.Thread(bead);
        }

        // To a finger that came down beside it.
        void ShowString()
        {
            if (!isShown && last < 0)
                doll.large.PunchScale(0.04f, 0.4f);
            isShown = true;
        }
    }

    sealed class Taking(BeadMan doll, BeadRow wanted) : Stroke
    {
        public override bool IsPlay => true;

        public override void MoveTo(Vector2 place)
        {
            if (doll.row == null && !doll.isMoving)
                doll.StartRoutine(doll.ComeOut(wanted));
        }
    }
}
