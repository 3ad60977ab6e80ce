using Item = Corvanta.Dovodizudud.StandardCurriculumData;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>One thing that is to be caught, and how often it has been. It says itself.</summary>
sealed class Slot(Land land, Item item, Pen pen) : InteractableObject
{
    readonly SpriteRenderer paper = new(land.Filled(0)) { Order = Tray.Order + 1 };
    Emblem emblem = null!;

    public Item Item => item;

    public int Count { get; private set; }

    public bool IsFull => Count >= Land.Quarters;

    public Beat Say() => emblem.Read();

    public Tween Pulse() => this.PunchScale(0.2f, 0.5f, vibrato: 4);

    /// <summary>One more quarter of it gets its colour.</summary>
    public void Fill()
    {
        if (IsFull)
            return;
        paper.Sprite = land.Filled(++Count);
        if (IsFull)
            GMJumpAudioDB.NAME.ButtonFilled.Play();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(paper);
        emblem = pen.Write(item, Object, 0.85f, Tray.Order + 2);
        Object.Add(new CircleCollider { Radius = 0.62f });
    }

    protected override void OnStartPointerDown()
    {
        Pulse();
        emblem.Read();
    }
}
