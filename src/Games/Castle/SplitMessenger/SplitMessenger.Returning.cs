namespace Corvanta.Games.Castle.SplitMessengerGame;

// Whoever was called away finds the message where it was.
public sealed partial class SplitMessenger
{
    // Which horse came first, and so on.
    const string Arrival = "Arrival";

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
        if (HasDone(Arrival))
            FindHorsesArrived();
    }

    void FindHorsesArrived()
    {
        arrived.AddRange(Recall(Arrival).Split(' ').Select(number => horses[int.Parse(number)]));
        foreach (var (place, horse) in arrived.Index())
            horse.Object.Position = new Vector3(
                road.Stand(horses.Count - 1 - place, horses.Count, isFirstCourt: false),
                0
            );
        line.Object.Position += new Vector3(lineUp, 0);
        view.Object.Position = new Vector3(road.Way, 0, 0);
        horizon.LocalPosition = new Vector3(0, BelowHorizon, 0);
        snail = Put("Snail", new Snail(road), road.SnailsGoal);
        snail.StepBack();
    }
}
