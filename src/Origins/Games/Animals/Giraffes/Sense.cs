namespace Corvanta.Games.Animals.GiraffesGame;

/// <summary>Shows the pretend child what a real one sees: which ways lead from the head to the cards.</summary>
/// <param name="wayTo">None while nothing is asked.</param>
sealed class Sense(Func<CueRole, List<Vector2>?> wayTo) : Component
{
    readonly List<Sight> sights = [new(CueRole.Wanted), new(CueRole.Wrong)];

    protected override void OnCreated()
    {
        foreach (var sight in sights)
            Object.Add(Cue.Trace(sight.Stroke, sight.Role)).While(() => sight.Way != null);
    }

    // The head moves along, but what the finger follows stands still.
    protected override void LateUpdate()
    {
        foreach (var sight in sights)
        {
            if (!Input.IsPressed)
                sight.Way = wayTo(sight.Role);
            if (sight.Way == null)
                continue;
            sight.Stroke.Clear();
            sight.Stroke.AddRange(sight.Way.Select(place => Object.ToLocal(new Vector3(place, 0)).AsVector2()));
        }
    }

    sealed class Sight(CueRole role)
    {
        public CueRole Role => role;

        public List<Vector2> Stroke { get; } = [default];

        public List<Vector2>? Way { get; set; }
    }
}
