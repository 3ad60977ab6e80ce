namespace Corvanta.Stage;

/// <summary>Row by row from the upper left. A scroll view or a <see cref="ReadTogether"/> is read in one go, where it stands.</summary>
static class ReadingOrder
{
    public static List<Control> Of(IEnumerable<Control> controls) =>
        [
            .. Sorted(controls.GroupBy(each => GroupOf(each.Object)), each => each.Key)
                .SelectMany(together => Sorted(together, each => each.Object)),
        ];

    static StageObject GroupOf(StageObject control) =>
        FocusDesk.ScrollerOf(control)?.Object ?? control.GetInParents<ReadTogether>()?.Object ?? control;

    // Beside something tall there may be several rows.
    static List<T> Sorted<T>(IEnumerable<T> things, Func<T, StageObject> objectOf)
    {
        if (things.OrderByDescending(thing => CentreOf(thing).Y).ToList() is not [var highest, .. var others])
            return [];
        var isBeside = others.ToLookup(thing => CentreOf(thing).Y >= BoxOf(objectOf(highest)).Min.Y);
        var isLeft = isBeside[true].ToLookup(thing => CentreOf(thing).X < CentreOf(highest).X);
        return
        [
            .. Sorted(isLeft[true], objectOf),
            highest,
            .. Sorted(isLeft[false], objectOf),
            .. Sorted(isBeside[false], objectOf),
        ];

        Vector2 CentreOf(T thing) => BoxOf(objectOf(thing)).Centre;
    }

    static Box BoxOf(StageObject thing) => thing.Get<Panel>()?.OnScreen ?? Sight.Drawn(thing) ?? default;
}
