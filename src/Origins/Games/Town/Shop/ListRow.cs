/*
 * Shows one kind with a box for each piece needed, and keeps the ticks in step with what the child
 * has got. OnCreated lays a tiny tick in each box and has to run before Tick, which grows or
 * shrinks them. A touch pops the row and hands its kind to the callback.
 */
namespace Corvanta.Games.Town.Shop;

/// <summary>One kind on the shopping list, with a box for each that is needed.</summary>
sealed class ListRow(string kind, int count, Action<string> tapped) : InteractableObject
{
    readonly List<StageObject> ticks = [];
    int ticked;

    public string Kind => kind;

    /// <summary>
    /// Takes the total so far, not what was added. With a count of 3, going from 1 to 5 grows ticks
    /// 1 and 2 and calls Complete after 0.6 seconds; going back to 2 shrinks tick 2.
    /// </summary>
    public void Tick(int got)
    {
        // Asked before the loops change ticked, so it holds only on the step that fills the last
        // box.
        if (ticked < count && got >= count)
            CallAfter(nameof(Complete), 0.6f);
        for (; ticked < Math.Min(got, count); ticked++)
        {
            ticks[ticked].ScaleTo(1, 0.3f).Eased(Ease.OutBack);
            ShopSounds.Counted.Play();
        }
        for (; ticked > Math.Min(got, count); ticked--)
            ticks[ticked - 1].ScaleTo(0.01f, 0.2f);
    }

    public void Pop() => this.PunchScale(0.22f, 0.7f, vibrato: 3);

    [Operation]
    void Complete()
    {
        ShopSounds.Tick.Play();
        Pop();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(new BoxCollider { Size = new(2.6f, 1.1f), Offset = new(0, 0.05f) });
        Object
            .Put(
                "Picture",
                new SpriteRenderer(GoodsPaper.PictureOf(kind)) { Order = ShopScenery.OnPaper },
                new(-0.75f, -0.45f)
            )
            .Sized(0.85f);
        for (var i = 0; i < count; i++)
        {
            var place = new Vector2(0.1f + 0.46f * i, 0);
            Object.Put("Box", new SpriteRenderer(ShopScenery.Box) { Order = ShopScenery.OnPaper }, place);
            ticks.Add(
                Object
                    .Put("Tick", new SpriteRenderer(ShopScenery.Tick) { Order = ShopScenery.OnPaper + 1 }, place)
                    .Sized(0.01f)
                    .Object
            );
        }
    }

    protected override void OnStartPointerDown()
    {
        Pop();
        tapped(kind);
    }
}
