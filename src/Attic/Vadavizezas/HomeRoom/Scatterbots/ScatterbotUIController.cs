namespace Corvanta.Dovodizudud.Scatterbots;

/// <summary>One icon in a strip of collected bots.</summary>
public sealed class ScatterbotController(Animator animator) : Component
{
    /// <summary>At once, without the show.</summary>
    public void Collected() => animator.Play("UICollected", from: .99f);

    public void Fill() => animator.Play("UIFilled");

    public void AllCollected() => animator.Play("UIAllCollected");
}

/// <summary>A strip of icons that slides down to show how many bots are collected.</summary>
public sealed class ScatterbotUIController(IReadOnlyList<ScatterbotController> controllers, Animator animator)
    : Component
{
    Routine? leaving;

    public void Appear(int collected)
    {
        leaving?.Stop();
        animator.Object.IsOn = true;
        animator.Play("UISlideDown");
        foreach (var icon in controllers.Take(collected))
            icon.Collected();
    }

    public void Disappear()
    {
        animator.Play("UISlideUp");
        leaving = this.Invoke(() => animator.Object.IsOn = false, animator.ClipLength("UISlideUp"));
    }

    /// <param name="number">Counted from 1.</param>
    public void AddBot(int number) => controllers.ElementAtOrDefault(number - 1)?.Fill();

    public void HandleAllAdded()
    {
        foreach (var icon in controllers)
            icon.AllCollected();
    }
}
