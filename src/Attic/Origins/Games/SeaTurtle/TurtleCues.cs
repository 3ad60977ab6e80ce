namespace Corvanta.Games.Animals.SeaTurtle;

/// <summary>What a timeline or an animator's clip can ask of her.</summary>
sealed class TurtleCues(Turtle turtle) : Component
{
    const float Talking = 0.6f;

    [Operation]
    public void StartTurtleTalk() => turtle.Actor.Loudness = Talking;

    [Operation]
    public void EndTurtleTalk() => turtle.Actor.Loudness = 0;

    /// <summary>Unless she is busy with something else.</summary>
    [Operation]
    public void EatStart()
    {
        if (turtle.Actor.Doing is "idle" or "swim")
            turtle.Actor.Play("munch");
    }

    [Operation]
    public void MoveTurtleBackWardAfterBubbleCollision(float delay) => Tween.Rest(this, delay).Then(turtle.Bounce);
}
