using Item = Corvanta.Dovodizudud.StandardCurriculumData;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>One thing that is to be caught, and how much of it has been. It says itself.</summary>
sealed class Slot(Land land, Item item, Pen pen) : InteractableObject
{
    readonly SpriteRenderer paper = new(land.Filled(0)) { Order = Tray.Order + 2 };
    readonly SpriteRenderer glow = new(land.Glow) { Order = Tray.Order + 1 };
    Emblem emblem = null!;

    public Item Item => item;

    /// <summary>In quarters.</summary>
    public int Filled
    {
        get;
        set
        {
            field = Math.Min(value, Land.Quarters);
            paper.Sprite = land.Filled(field);
        }
    }

    public bool IsFull => Filled == Land.Quarters;

    /// <summary>It is its turn.</summary>
    public bool Glows
    {
        set => glow.Object.IsOn = value;
    }

    public Beat Say() => emblem.Read();

    public Tween Pulse() => this.PunchScale(0.2f, 0.5f, vibrato: 4);

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(paper);
        Object.Put("Glow", glow).Sized(0.6f).Object.IsOn = false;
        emblem = pen.Write(item, Object, 0.85f, Tray.Order + 3);
        Object.Add(new CircleCollider { Radius = 0.62f });
    }

    protected override void OnStartPointerDown()
    {
        Pulse();
        emblem.Read();
    }
}
