namespace Corvanta.Kit;

/// <summary>Says what a child touches beside the task. Switch it off while the game itself says words or letters.</summary>
public sealed class Sayer : Component
{
    public void Say(StandardCurriculumData item)
    {
        if (IsRunning)
            item.Audio.PlayAside();
    }

    protected override void OnDisabled() => AudioHandler.ForgetAside();
}
