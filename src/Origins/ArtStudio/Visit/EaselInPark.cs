namespace Corvanta.ArtApp;

/// <summary>An easel with one picture of the course as it is now: under its cloth, empty, or half done.</summary>
public sealed class EaselInPark(Course course, int activity) : Component
{
    StageObject? cloth;
    StageObject? pencil;

    public int Activity => activity;

    public bool IsLocked => ActivityTracker.Current.IsLocked(course.Technique, activity);

    /// <summary>The child has just earned it. The cloth still lies on it, and is waiting to come off.</summary>
    public bool IsNew =>
        ActivityTracker.Current.News is { } news && news.technique == course.Technique && news.act == activity;

    public bool HasOldWork { get; private set; }

    public Texture? Paint { get; private set; }

    public void ShakeCloth() => cloth?.PunchTurn(4, 0.6f, vibrato: 4);

    public Beat Uncover()
    {
        var falling = cloth!;
        ActivityTracker.Current.News = null;
        falling.TurnTo(-30, 1.2f).Eased(Ease.InSine);
        return falling.MoveBy(new Vector2(3, 14), 1.2f).Eased(Ease.InBack).Then(falling.Destroy);
    }

    protected override void OnCreated()
    {
        Object.Add(new SortingGroup());
        Object.Put("Wood", new SpriteRenderer(Park.Easel));
        if (IsLocked || IsNew)
            cloth = Object
                .Put("Cloth", new SpriteRenderer(Park.Cloths[activity % Park.Cloths.Count]) { Order = 6 }, Park.Middle)
                .Object;
        if (!IsLocked)
        {
            Object.Put("Picture", new SmallPicture(course, activity), Park.Middle);
            pencil = Object
                .Put("Pencil", new SpriteRenderer(Park.Pencil) { Order = 5 }, Park.Middle + new Vector2(1.6f, 1.6f))
                .Object;
            pencil.IsOn = false;
            ShowOldWork().Forget(this);
        }
        // A tap on its feet means it, too.
        var (width, height) = (Park.Side / Screen.PixelsPerUnit, Park.Middle.Y + Park.Side / 2 / Screen.PixelsPerUnit);
        Object.Add(new BoxCollider(width, height) { Offset = new(0, height / 2) });
    }

    protected override void OnDestroyed() => Paint?.Dispose();

    async Task ShowOldWork()
    {
        if (
            await Portfolio.Current.Find(ArtFiles.Unfinished(course, activity, ArtFiles.Seen))
            is not { Length: > 0 } png
        )
            return;
        var paint = await Workers.Run(() => Texture.Decode(png, "old work"));
        if (IsDestroyed)
        {
            paint.Dispose();
            return;
        }
        (Paint, HasOldWork, pencil!.IsOn) = (paint, true, true);
        Object.GetInChildren<SmallPicture>()!.Paint = paint;
    }
}
