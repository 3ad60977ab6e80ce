namespace Corvanta.Stage;

/// <summary>Row by row from the upper left. What is in a scroll view is read in one go, where the view stands.</summary>
static class ReadingOrder
{
    public static List<Control> Of(IEnumerable<Control> controls) =>
        [
            .. Sorted(
                    controls.GroupBy(each => FocusDesk.ScrollerOf(each.Object)?.Object ?? each.Object),
                    each => each.Key
                )
                .SelectMany(together => Sorted(together, each => each.Object)),
        ];

    static IEnumerable<T> Sorted<T>(IEnumerable<T> things, Func<T, StageObject> objectOf)
    {
        var left = things.Select(thing => (Thing: thing, Box: BoxOf(objectOf(thing)))).ToList();
        while (left.Count > 0)
        {
            var highest = left.MaxBy(each => each.Box.Centre.Y).Box;
            var isInRow = left.ToLookup(each => each.Box.Centre.Y >= highest.Min.Y);
            foreach (var (thing, _) in isInRow[true].OrderBy(each => each.Box.Centre.X))
                yield return thing;
            left = [.. isInRow[false]];
        }
    }

    static Box BoxOf(StageObject thing) => thing.Get<Panel>()?.OnScreen ?? Sight.Drawn(thing) ?? default;
}
