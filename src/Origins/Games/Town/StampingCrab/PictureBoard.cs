using Corvanta.Zadarid;

namespace Corvanta.Games.Town.StampingCrab;

/// <summary>
/// A picture without its colours, which are behind three blinds. Each word that is stamped for it rolls one up.
/// </summary>
sealed class PictureBoard : Component
{
    const int Blinds = 3;
    const float Half = Beach.PictureSide / 2;
    const float PictureSize = 0.9f * Beach.PictureSide;

    static readonly Rgba washedOut = "#A5D3CB";

    // In the order in which they are opened.
    readonly List<(SortingGroup Cloth, StageObject Rod)> shut = [];
    StageObject? content;

    /// <summary>None while the board is empty.</summary>
    public WordPair? Question { get; private set; }

    public bool IsOpen => shut.Count == 0;

    public Item? Word => Question?.Wanted;

    /// <summary>The blind that is rolled up next.</summary>
    public string Next => shut[0].Cloth.Object.Name;

    public Vector2 Place => Object.Position.AsVector2();

    /// <param name="open">The blind that is rolled up already, if any.</param>
    public Tween Show(WordPair question, string open)
    {
        Question = question;
        Object.IsOn = true;
        content = new StageObject("Picture", Object);
        Lay(content, order: 1);
        for (var number = 0; number < Blinds; number++)
        {
            var left = -Half + 2 * Half * number / Blinds;
            var blind = new SortingGroup
            {
                Order = 2,
                Clip = new Box(new(left, -Half), new(left + 2 * Half / Blinds, Half)),
            };
            content.Put($"Blind {number + 1}", blind).Object.Put("Cloth", new SpriteRenderer(Beach.Blind));
            var print = Lay(blind.Object, order: 1);
            (print.Effect, print.Colour) = (Effect.Grey, washedOut);
            var rod = content.Put($"Rod {number + 1}", new SpriteRenderer(Beach.Rod) { Order = 3 }, RodPlace(blind));
            shut.Add((blind, rod.Object));
        }
        shut.Shuffle();
        if (shut.FindIndex(blind => blind.Cloth.Object.Name == open) is >= 0 and var first)
        {
            shut.Swap(0, first);
            OpenOne().Complete();
        }
        return this.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
    }

    public Tween Call() => this.PunchScale(0.08f, 0.6f, vibrato: 4);

    /// <summary>A third of the picture shows its colours.</summary>
    public Tween OpenOne()
    {
        var (blind, rod) = shut[0];
        shut.RemoveAt(0);
        var (low, high) = blind.Clip!.Value;
        return Tween.Over(blind, 0.45f, Roll).Eased(Ease.InOutCubic).Then(() => blind.Object.IsOn = false);

        void Roll(float share)
        {
            blind.Clip = new Box(low with { Y = float.Lerp(low.Y, high.Y, share) }, high);
            rod.LocalPosition = new Vector3(RodPlace(blind), 0);
        }
    }

    /// <summary>Its word hangs below it from now on.</summary>
    public void Name()
    {
        var label = content!.Put("Label", new SpriteRenderer(Beach.Label) { Order = 4 }, new Vector2(0, -1.62f)).Object;
        label.Put("Word", new TextRenderer(Word!.Text, 0.62f) { Order = 5, Colour = Colour.Coral });
        label.LocalScale = new Vector3(1, 0, 1);
        label.ScaleTo(1, 0.35f).Eased(Ease.OutBack);
        this.PunchScale(0.1f, 0.7f, vibrato: 4);
    }

    public Tween Leave() =>
        this.ScaleTo(0, 0.4f)
            .Eased(Ease.InBack)
            .Then(() =>
            {
                (Question, Object.IsOn) = (null, false);
                content?.Destroy();
            });

    protected override void OnCreated()
    {
        Object.Add(new SortingGroup { Order = Beach.Pictures });
        Object.Put("Frame", new SpriteRenderer(Beach.Frame));
        Object.Add(new Toy(() => Word?.Audio.PlayAside()));
        Object.LocalScale = new Vector3(0, 0, 1);
        Object.IsOn = false;
    }

    static Vector2 RodPlace(SortingGroup blind) =>
        blind.Clip is { } clip ? new Vector2(clip.Centre.X, clip.Min.Y) : default;

    Renderer Lay(StageObject on, int order) =>
        Word!.Image == null ? on.PutItem(Word, PictureSize, order) : on.PutPrint(Word.Image, PictureSize, order);
}
