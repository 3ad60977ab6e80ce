namespace Corvanta.Games.Monsters.JumpingJelliesGame;

/// <summary>A number that swings towards another, and past it.</summary>
struct Spring(float stiffness, float damping)
{
    public float At;
    public float Pace;

    public void Step(float towards, float seconds, float most)
    {
        Pace += (stiffness * (towards - At) - damping * Pace) * seconds;
        At = Math.Clamp(At + Pace * seconds, -most, most);
    }
}
