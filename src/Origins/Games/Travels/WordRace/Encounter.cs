namespace Corvanta.Games.Travels.WordRace;

/// <summary>Something that lies on the course: whoever comes to it meets it once.</summary>
sealed class Encounter(Road road, float place, Action met) : Component
{
    bool isMet;

    protected override void Update()
    {
        if (!isMet && road.Travelled >= place)
        {
            isMet = true;
            met();
        }
        if (road.Travelled > place + Course.Behind)
            Object.Destroy();
    }
}
