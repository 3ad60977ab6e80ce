/*
 * Rebuilds a tree of objects, then fills blank components field by field through reflection,
 * attaches them and tells them they are copies. CopyOf decides for each value whether it is
 * copied, shared or dropped as null. The map from originals to copies keeps references within the
 * family inside the copy, lets shared things stay shared and ends cycles.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Corvanta.Stage;

/// <summary>Copies one family of objects, and whatever belongs to their components.</summary>
sealed class Copier
{
    readonly Dictionary<object, object> copies = new(ReferenceEqualityComparer.Instance);

    public void Fill(StageObject copy, StageObject original)
    {
        var family = new List<(StageObject Copy, StageObject Original)>();
        Stand(copy, original, family);
        // Every component gets its blank before any field is filled, so a reference to a later
        // component already finds its copy. No constructor or initialiser runs on a blank.
        foreach (var (_, member) in family)
        foreach (var component in member.Components)
            copies[component] = RuntimeHelpers.GetUninitializedObject(component.GetType());
        foreach (var (stand, member) in family)
        foreach (var component in member.Components)
            Equip(stand, (Component)copies[component], component);
        foreach (var (stand, _) in family)
        foreach (var component in stand.Components)
            component.RunCopied();
    }

    void Stand(StageObject copy, StageObject original, List<(StageObject, StageObject)> family)
    {
        copies[original] = copy;
        family.Add((copy, original));
        copy.TakeAfter(original);
        foreach (var child in original.Children)
            Stand(new StageObject(child.Name, copy), child, family);
    }

    void Equip(StageObject stand, Component copy, Component original)
    {
        CopyFields(copy, original);
        // FieldsOf leaves out Component's own fields, so this one is carried over by hand. With no
        // owner yet, the setter calls no hooks.
        copy.Enabled = original.Enabled;
        stand.Attach(copy);
    }

    void CopyFields(object copy, object original)
    {
        foreach (var field in Anatomy.FieldsOf(original.GetType()))
        {
            var value = field.GetValue(original);
            field.SetValue(copy, Anatomy.HasReferences(field.FieldType) ? CopyOf(value) : value);
        }
    }

    /// <summary>None for what only the original does.</summary>
    object? CopyOf(object? value) =>
        value switch
        {
            null or string or Type => value,
            _ when copies.TryGetValue(value, out var known) => known,
            IOwnState => Clone(value),
            Beat or Touch or Pointer or Task => null,
            ValueType => CopyOfStruct(value),
            Delegate call => Redirected(call),
            Array array => CopyOfArray(array),
            IDictionary or IList when Anatomy.IsCollection(value) => CopyOfItems((ICollection)value),
            _ when Anatomy.IsCollection(value) => Clone(value),
            _ when IsClosureOverFamily(value) => CopyOfClosure(value),
            _ when Anatomy.IsBackstage(value.GetType()) => null,
            _ => value,
        };

    object Clone(object value)
    {
        // Entered in the map before its fields are filled: a value that leads back to itself then
        // finds this copy instead of recursing without end.
        var copy = copies[value] = RuntimeHelpers.GetUninitializedObject(value.GetType());
        CopyFields(copy, value);
        return copy;
    }

    object? CopyOfStruct(object value)
    {
        if (!Anatomy.HasReferences(value.GetType()))
            return value;
        // A boxed struct, so CopyFields writes into this very box.
        var copy = RuntimeHelpers.GetUninitializedObject(value.GetType());
        CopyFields(copy, value);
        // A struct that lost a part is dropped whole: a pair of a Task and a name gives null,
        // because the Task has no copy.
        var isWhole = Anatomy
            .FieldsOf(value.GetType())
            .All(field => field.GetValue(value) == null || field.GetValue(copy) != null);
        return isWhole ? copy : null;
    }

    Array CopyOfArray(Array array)
    {
        var copy = (Array)array.Clone();
        copies[array] = copy;
        // Elements without a copy become empty but keep their place, unlike in lists. Arrays of
        // several dimensions stay shallow and share their elements with the original.
        if (array.Rank == 1 && Anatomy.HasReferences(array.GetType().GetElementType()!))
            for (var i = 0; i < copy.Length; i++)
                copy.SetValue(CopyOf(array.GetValue(i)), i);
        return copy;
    }

    // Through their front doors: what has no copy is left out, and a copied key has another hash.
    object CopyOfItems(ICollection items)
    {
        // Carried over so that the copy compares keys as the original does, for instance ignoring
        // case.
        var comparer = items.GetType().GetProperty("Comparer")?.GetValue(items);
        var copy = copies[items] = Activator.CreateInstance(items.GetType(), comparer == null ? [] : [comparer])!;
        if (items is IDictionary pairs)
        {
            // A pair goes if its key or its value has no copy; a value that was null from the
            // start is kept.
            foreach (DictionaryEntry pair in pairs)
                if (CopyOf(pair.Key) is { } key && (pair.Value == null || CopyOf(pair.Value) != null))
                    ((IDictionary)copy).Add(key, CopyOf(pair.Value));
            return copy;
        }
        // Items without a copy are left out and later ones move up: of three with a Task in the
        // middle, two remain.
        foreach (var item in items)
            if (item == null || CopyOf(item) != null)
                ((IList)copy).Add(CopyOf(item));
        return copy;
    }

    /// <summary>
    /// Takes a combined delegate apart and binds each call to the copy of its target. Static
    /// methods, and targets that are shared or have no copy, keep the call as it was.
    /// </summary>
    Delegate? Redirected(Delegate call) =>
        Delegate.Combine(
            Array.ConvertAll(
                call.GetInvocationList(),
                each =>
                    CopyOf(each.Target) is { } target && target != each.Target
                        ? Delegate.CreateDelegate(each.GetType(), target, each.Method)
                        : each
            )
        );

    // A handler that speaks of the original is to speak of its copy. Whatever else it has at hand stays the same.
    object CopyOfClosure(object closure)
    {
        var copy = copies[closure] = RuntimeHelpers.GetUninitializedObject(closure.GetType());
        foreach (var field in Anatomy.FieldsOf(closure.GetType()))
        {
            var held = field.GetValue(closure);
            // A list caught by the lambda therefore stays shared with the original, unless it has
            // been copied already.
            field.SetValue(copy, held != null && IsOfFamily(held) ? CopyOf(held) : held);
        }
        return copy;
    }

    bool IsOfFamily(object held) => copies.ContainsKey(held) || IsClosureOverFamily(held);

    /// <summary>
    /// Looks through nested closures too: a lambda inside a loop may reach its component only
    /// through the closure of the method around it.
    /// </summary>
    bool IsClosureOverFamily(object value) =>
        Anatomy.IsClosure(value.GetType())
        && Array.Exists(
            Anatomy.FieldsOf(value.GetType()),
            field => field.GetValue(value) is { } held && IsOfFamily(held)
        );
}
