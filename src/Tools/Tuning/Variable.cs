/*
 * Flattens a settings record into a list of rows by reflection. It takes public properties that
 * can be read and written and have no index, and goes down into lists and nested records, with a
 * heading before each nested record. Get and Set work on the living object, so a change reaches
 * the game at once. VariablesDebugger builds its rows from this list, and pairs saved values with
 * present ones by place and title.
 */
using System.Collections;
using System.ComponentModel;
using System.ComponentModel.DataAnnotations;
using System.Reflection;
using System.Text.RegularExpressions;

namespace Corvanta.Dovodizudud;

/// <summary>A heading, or one value of a settings record that can be read and changed.</summary>
public sealed partial record Variable(string Title, Type Type, Func<object?>? Get, Action<object?>? Set)
{
    /// <summary>
    /// Types edited as one value. VariablesDebugger must be able to show and parse whatever is
    /// added here.
    /// </summary>
    static readonly Type[] plain =
    [
        typeof(bool),
        typeof(int),
        typeof(float),
        typeof(double),
        typeof(string),
        typeof(Rgba),
    ];

    /// <summary>What it may lie between.</summary>
    public RangeAttribute? Range { get; init; }

    /// <summary>All of a record, in the order in which they are declared, with those of the records in it.</summary>
    public static IEnumerable<Variable> Of(object record, string prefix = "") =>
        record
            .GetType()
            .GetProperties(BindingFlags.Instance | BindingFlags.Public)
            .Where(member => member is { CanRead: true, CanWrite: true } && member.GetIndexParameters() is [])
            .SelectMany(member => Of(record, prefix, member));

    /// <summary>"maxSpeed" becomes "max Speed".</summary>
    public static string Nicify(string name) => WordStart.Replace(name, " ").Trim();

    static IEnumerable<Variable> Of(object holder, string prefix, PropertyInfo member)
    {
        // Decides which rows there are; Get reads the property anew each time.
        var value = member.GetValue(holder);
        if (member.GetCustomAttribute<CategoryAttribute>() is { } header)
            yield return Heading(header.Category);
        // Plain types come first, or a colour would be taken apart like a record. A Speed inside
        // Walk is titled "Walk->Speed"; the first number in a list Prices is "Prices|1|->Entry 1",
        // counted from 1. Null values, enums and other primitives give no row, though a Category
        // on them still gives its heading.
        if (plain.Contains(member.PropertyType))
            yield return new(
                prefix + member.Name,
                member.PropertyType,
                () => member.GetValue(holder),
                now => member.SetValue(holder, now)
            )
            {
                Range = member.GetCustomAttribute<RangeAttribute>(),
            };
        else if (value is IList list)
            foreach (
                var variable in Enumerable
                    .Range(0, list.Count)
                    .SelectMany(index => OfElement(list, index, prefix + member.Name))
            )
                yield return variable;
        else if (value != null && !member.PropertyType.IsPrimitive && !member.PropertyType.IsEnum)
            foreach (var variable in Of(value, $"{prefix}{member.Name}->").Prepend(Heading(prefix + member.Name)))
                yield return variable;
    }

    // All rows of a list change the one list.
    static IEnumerable<Variable> OfElement(IList list, int index, string name) =>
        list[index] is not { } element ? []
        : plain.Contains(element.GetType())
            ?
            [
                new(
                    $"{name}|{index + 1}|->Entry {index + 1}",
                    element.GetType(),
                    () => list[index],
                    now => list[index] = now
                ),
            ]
        : Of(element, $"{name}|{index + 1}|->").Prepend(Heading($"{name}|{index + 1}|"));

    /// <summary>
    /// The missing Get is how VariablesDebugger knows a heading, and the missing Set makes its
    /// ReadBack pass over it.
    /// </summary>
    static Variable Heading(string title) => new(title, typeof(void), null, null);

    /// <summary>
    /// Finds the empty place before a capital, unless the text starts there or a capital or space
    /// precedes it. So "maxHTTPSpeed" becomes "max HTTPSpeed", and "Walk-&gt;Speed" becomes
    /// "Walk-&gt; Speed".
    /// </summary>
    [GeneratedRegex("(?<![A-Z ]|^)(?=[A-Z])")]
    static partial Regex WordStart { get; }
}
