namespace Corvanta.PetRoom;

/// <summary>A cloud on threads. Now and then the wind swings it; it laughs when it is tapped, and sleeps at night.</summary>
public sealed class Cloud(PetManager room) : Component, IPressed
{
    const float SwingSeconds = 4;
    const float AwakeSeconds = 0.5f;

    readonly SpriteRenderer paper = new(GardenScenery.Cloud);

    public void Sleep() => paper.Sprite = GardenScenery.SleepyCloud;

    /// <summary>For a moment.</summary>
    public Story WakeUp()
    {
        paper.Sprite = GardenScenery.Cloud;
        yield return Wait.Seconds(AwakeSeconds);
        Sleep();
    }

    /// <summary>It is drawn up on its threads.</summary>
    public Beat Disappear() => this.MoveBy(new Vector2(0, 5), 0.8f).Eased(Ease.InBack);

    void IPressed.OnPressed(Pointer pointer)
    {
        room.Play("CloudTapJiggle");
        Tweens.Of(paper.Object).Kill();
        paper.Object.LocalScale = Vector3.One;
        paper.PunchScale(new Vector2(0.12f, -0.12f), 0.6f, vibrato: 5);
        StartRoutine(paper.Sprite == GardenScenery.SleepyCloud ? WakeUp() : Laugh());
    }

    protected override void OnCreated()
    {
        Object.Put("Paper", paper);
        Object.Add(new BoxCollider(1.9f, 1.2f));
        StartRoutine(Swing());
    }

    Story Swing()
    {
        while (true)
        {
            yield return Wait.Seconds(Chance.Range(6, 14));
            yield return this.PunchTurn(2, SwingSeconds, vibrato: 1);
        }
    }

    Story Laugh()
    {
        paper.Sprite = GardenScenery.GladCloud;
        yield return Wait.Seconds(1.2f);
        if (paper.Sprite == GardenScenery.GladCloud)
            paper.Sprite = GardenScenery.Cloud;
    }
}
