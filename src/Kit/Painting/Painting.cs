using Corvanta.Dovodizudud.HomeRoom;

namespace Corvanta.Kit;

/// <summary>
/// A picture of dabs, as many as a finger leaves on its way. It keeps them, so that it can be stored, and wiped in places.
/// What derives from it says what a touch does: <see cref="Apply"/>.
/// </summary>
public abstract partial class Painting(PaintGround ground) : Renderer
{
    const float CellsInAUnit = 10;

    Texture? picture;

    /// <summary>The oldest first.</summary>
    public List<MudData> mudData { get; } = [];

    /// <summary>Whether fingers can paint.</summary>
    public bool isInputEnabled { get; protected set; }

    public bool HasPlacedSomethingOnCanvas => mudData.Count > 0;

    public override Box LocalBounds => ground.Area;

    /// <summary>Whether there is paint to be seen at a place, in units from the middle.</summary>
    public bool ShowsPaintAt(Vector2 place) =>
        picture != null
        && ground.PixelOf(place) is var pixel
        && picture[(int)pixel.X, picture.Height - 1 - (int)pixel.Y].A > 0.2f;

    /// <summary>A stored painting in place of this one. Nobody can paint before the first.</summary>
    public async Task LoadData(AllMudData drawing)
    {
        var painted = await Workers.Run(() => ground.Showing(drawing.data));
        (IsDestroyed ? painted : picture)?.Dispose();
        if (IsDestroyed)
            return;
        picture = painted;
        mudData.Clear();
        mudData.AddRange(drawing.data);
        (shown, stale) = (mudData.Count, null);
    }

    /// <summary>Wipes away every dab whose middle lies in a part. Answers whether there was any.</summary>
    public bool Erase(Box part)
    {
        var count = mudData.RemoveAll(dab => part.Contains(dab.Place));
        if (count == 0)
            return false;
        stale = stale?.Including(part) ?? part;
        return true;
    }

    /// <summary>Scribbling must not let a file grow without end: of the dabs on one spot, only the last shows.</summary>
    protected void ForgetCoveredDabs()
    {
        ShowNews();
        var taken = new HashSet<Vector2>();
        mudData.Reverse();
        mudData.RemoveAll(dab => !taken.Add(Vector2.Round(dab.Place * CellsInAUnit)));
        mudData.Reverse();
        shown = mudData.Count;
    }

    protected override void Draw(Batch batch)
    {
        if (picture != null)
            batch.Quad(picture, new(0, 0, picture.Width, picture.Height), ground.Area, Object.LocalToPlane, Colour);
    }

    protected override void Update()
    {
        ChooseFinger();
        FollowFinger();
        ShowNews();
    }

    protected override void OnDestroyed() => picture?.Dispose();
}
