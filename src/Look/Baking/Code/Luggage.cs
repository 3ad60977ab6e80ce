using System.Collections;
using System.Globalization;
using System.Reflection;

namespace Corvanta.Look;

/// <summary>
/// What delegates carry along: captured words and numbers, further delegates, objects. Of an object only those fields
/// count that the code on the trail reads.
/// </summary>
sealed class Luggage(CodeLibrary library, CodeTrail trail)
{
    const BindingFlags own =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    readonly Dictionary<object, int> seen = new(ReferenceEqualityComparer.Instance);
    Fingerprint sum = new();

    public ulong Sum => sum.Sum;

    public void Unpack(object? thing)
    {
        switch (thing)
        {
            case null:
                sum.Add(0);
                break;
            case string or Enum or decimal:
            case ValueType when thing.GetType().IsPrimitive:
                sum.Add(Convert.ToString(thing, CultureInfo.InvariantCulture)!);
                break;
            case Delegate call:
                Unpack(call);
                break;
            case MemberInfo member:
                sum.Add(member.Name);
                break;
            case ValueType:
                UnpackFields(thing);
                break;
            default:
                if (seen.TryAdd(thing, seen.Count))
                    UnpackObject(thing);
                else
                    sum.Add((ulong)seen[thing]);
                break;
        }
    }

    void Unpack(Delegate call)
    {
        foreach (var single in call.GetInvocationList())
        {
            if (library.Find(single.Method) is { } method)
                sum.Add(trail.Follow(method));
            else
                sum.Add(single.Method.Name);
            Unpack(single.Target);
        }
    }

    void UnpackObject(object thing)
    {
        // An array of our things counts as ours too.
        if (thing is not Array && library.Find(thing.GetType()) != null)
            UnpackFields(thing);
        else if (thing is ICollection many)
            foreach (var each in many)
                Unpack(each);
        else
            // It cannot be looked into, so any build may have changed it.
            sum.Add(KeyBook.Build);
    }

    void UnpackFields(object thing)
    {
        for (var type = thing.GetType(); type != null; type = type.BaseType)
        {
            var ours = library.Find(type);
            if (ours != null)
                sum.Add(trail.Follow(ours.Value));
            foreach (var field in type.GetFields(own))
                if (ours == null || trail.Knows(library.Find(field)!.Value))
                    Unpack(field.GetValue(thing));
        }
    }
}
