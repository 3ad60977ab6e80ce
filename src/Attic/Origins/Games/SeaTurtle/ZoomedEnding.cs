namespace Corvanta.Games.Animals.SeaTurtle;

/// <summary>Another way to leave the sea: the camera goes close to her, and comes back on the beach.</summary>
sealed class ZoomedEnding(Turtle turtle, Camera view) : Component
{
    const float Speed = 6;
    const float Close = 2.2f;

    static readonly Vector2 required = new(-0.74f, -2.42f);

    /// <param name="showEnding">Puts the beach on the stage.</param>
    public Story MoveTurtleToRequiredPositionAfterGameFinishing(Action showEnding)
    {
        turtle.TakeBack();
        yield return turtle.MoveTo(required).AtSpeed(Speed);
        turtle.Actor.Play("idle");
        view.MoveTo(required, 0.7f);
        yield return view.ZoomTo(Close, 0.7f);
        showEnding();
        yield return Wait.All(view.MoveTo(new Vector2(0, Shore.Height), 0.7f), view.ZoomTo(Camera.UsualSize, 0.7f));
    }
}
