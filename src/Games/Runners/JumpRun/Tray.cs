namespace Corvanta.Games.Runners.JumpRun;

/// <summary>Hangs above the run and shows what is to be caught. Each slot fills up with what comes into it.</summary>
sealed class Tray(LandWithTray land, IReadOnlyList<Item> items, Pen pen) : Component
{
    public const int Order = 60;

    const float Above = 4;

    readonly List<Slot> slots = [];

    public IReadOnlyList<Slot> Slots => slots;

    public Slot SlotOf(Item item) => slots.Find(slot => slot.Item == item)!;

    public Tween ComeDown() => Object.MoveTo(Course.Tray, 0.7f).Eased(Ease.OutBack);

    public Tween GoUp() => Object.MoveBy(new Vector2(0, Above), 0.5f).Eased(Ease.InBack);

    /// <summary>With the same things in another order; those it had are somewhere else by now.</summary>
    public void Refill()
    {
        slots.Clear();
        foreach (var (i, item) in items.Index())
        {
            var place = new Vector2((i - (items.Count - 1) / 2f) * LandWithTray.SlotGap, 0);
            slots.Add(Object.Put($"Slot {item.Text}", new Slot(land, item, pen), place));
        }
        items = [.. items.Skip(2), .. items.Take(2).Reverse()];
    }

    protected override void OnCreated()
    {
        Object.Put("Board", new SpriteRenderer(land.Board(items.Count)) { Order = Order });
        Refill();
        Object.Position += new Vector3(0, Above, 0);
    }
}
