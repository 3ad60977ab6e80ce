namespace Corvanta.Games.Castle.SplitMessengerGame;

// Whoever was called away finds the message where it was.
public sealed partial class SplitMessenger
{
    // Which horses, one after the other.
    const string Running = "Running";

    static string Loading(int horse) => $"Loaded {horse}";

    void FindMessage()
    {
        var parts = Parts();
        foreach (var i in Enumerable.Range(0, parts.Count))
            PutHorse(i, parts.Count, road.Stand(i, parts.Count, isFirstCourt: true));
        foreach (var i in Enumerable.Range(0, parts.Count))
            PutTile(i, parts);
        foreach (var (i, horse) in horses.Index())
            if (HasDone(Loading(i)))
            {
                var tile = Free.First(tile => tile.SlotLayer == horse.Saddle.SlotLayer);
                tile.PutInto(horse.Saddle);
                tile.Draggable = false;
            }
        if (HasDone(Running))
            FindRace();
    }

    void FindRace()
    {
        foreach (var number in Recall(Running).Split(' ', StringSplitOptions.RemoveEmptyEntries))
            CountRun(horses[int.Parse(number)]);
        horses.ForEach(horse => horse.Object.Position = new Vector3(PlaceInRace(horse), 0));
        line.Object.Position += new Vector3(lineUp, 0);
        view.Object.Position = new Vector3(road.Way * ShareOfWay, 0, 0);
        snail = Put("Snail", new Snail(road), ShareOfWay < 1 ? road.SnailsStart : road.SnailsGoal);
        if (ShareOfWay < 1)
            return;
        horizon.LocalPosition = new Vector3(0, BelowHorizon, 0);
        snail.StepBack();
        if (Enumerable.Range(0, tiles.Count).Any(i => HasDone(GapOf(i))))
            FindBanner();
    }

    void FindBanner()
    {
        horses.ForEach(HoldOut);
        foreach (var gap in Enumerable.Range(0, tiles.Count).Select(PutGap).Where(gap => HasDone(gap.Object.Name)))
        {
            var tile = tiles.Find(tile => tile.Place == null && tile.Says(gap.Part))!;
            tile.PutInto(gap);
            tile.Draggable = false;
        }
    }
}
