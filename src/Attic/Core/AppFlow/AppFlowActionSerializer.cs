/*
 * Turns lists of recorded actions into JSON and back by reflection. Write and Build mirror each
 * other: both walk the members that MembersOf picks, and go down into nested controllers, states
 * and events, while plain values pass through GeneralJson. Each object carries its class name,
 * because a member's declared interface does not tell which class to build. A change to MembersOf
 * or IsPlain therefore changes what is written and what is read alike.
 */
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.Json.Nodes;
using Mirolune.AppFlow.Abs;

namespace Mirolune.AppFlow.Impl.Serialization;

/// <summary>
/// Recorded actions as JSON, each object under its "$type". Only actions, controllers, states and events are built
/// from a text; of their members, only these and plain values are written and read.
/// </summary>
public static class AppFlowActionSerializer
{
    const string TypeKey = "$type";
    const string ValuesKey = "$values";
    const BindingFlags Everything = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>
    /// Compared with a member's declared type exactly: a member declared as a class that implements
    /// one of these is left out.
    /// </summary>
    static readonly Type[] kinds = [typeof(IAppFlowStateController), typeof(IAppFlowState), typeof(IAppFlowEvent)];

    public static string SerializeActions(List<AppFlowAction> actions) =>
        GeneralJson.Write(
            new JsonObject
            {
                [TypeKey] = actions.GetType().AssemblyQualifiedName,
                [ValuesKey] = new JsonArray([.. actions.Select(Write)]),
            },
            indent: true
        );

    /// <exception cref="FormatException">The text names a class that is none of the flow's.</exception>
    public static List<AppFlowAction> DeserializeActions(string text) =>
        JsonNode.Parse(text) is JsonObject export && export[ValuesKey] is JsonArray values
            ? [.. values.Select(value => (AppFlowAction)Build(value, typeof(AppFlowAction)))]
            : throw new FormatException("This is no list of actions.");

    static JsonNode? Write(object? thing)
    {
        if (thing == null || IsPlain(thing.GetType()))
            return JsonNode.Parse(GeneralJson.Write(thing));
        var written = new JsonObject { [TypeKey] = thing.GetType().AssemblyQualifiedName };
        foreach (var member in MembersOf(thing.GetType()))
            written[member.Name] = Write(member.Get(thing));
        return written;
    }

    /// <summary>
    /// A member missing from the text reads as null, and setting that by reflection puts the type's
    /// default, such as 0 for an int, over what the constructor had set.
    /// </summary>
    static object? Read(JsonNode? node, Type type) =>
        node == null ? null
        : IsPlain(type) ? GeneralJson.Read(node.ToJsonString(), type)
        : Build(node, type);

    static object Build(JsonNode? node, Type kind)
    {
        var name = (string?)node?[TypeKey] ?? "";
        var type = Type.GetType(name, Loaded, typeResolver: null);
        // Checked before anything is created, so a class of the wrong kind never has its
        // constructor run.
        if (type == null || !type.IsAssignableTo(kind))
            throw new FormatException($"\"{name}\" is no {kind.Name}.");
        // Each class needs a constructor without parameters, though it may be private.
        var built = Activator.CreateInstance(type, nonPublic: true)!;
        foreach (var member in MembersOf(type))
            member.Set(built, Read(node![member.Name], member.Type));
        return built;
    }

    /// <summary>
    /// Goes by the simple name among assemblies already loaded: a text written under another
    /// version still finds its classes, and none is loaded for its sake.
    /// </summary>
    static Assembly? Loaded(AssemblyName name) =>
        Array.Find(AppDomain.CurrentDomain.GetAssemblies(), assembly => assembly.GetName().Name == name.Name);

    static IEnumerable<Member> MembersOf(Type type)
    {
        // The hidden fields behind automatic properties are skipped, or their values would be
        // written twice, once under the property's name.
        var fields =
            from field in type.GetFields(Everything)
            where !field.IsDefined(typeof(CompilerGeneratedAttribute))
            select new Member(field.Name, field.FieldType, field.GetValue, field.SetValue);
        var properties =
            from property in type.GetProperties()
            where property.CanWrite
            select new Member(property.Name, property.PropertyType, property.GetValue, property.SetValue);
        return fields.Concat(properties).Where(member => IsPlain(member.Type) || kinds.Contains(member.Type));
    }

    /// <summary>
    /// Numbers, bool, char, string, DateTime and enums are plain. An int? or a Guid counts as an
    /// object, so members of such types are neither written nor read.
    /// </summary>
    static bool IsPlain(Type type) => Type.GetTypeCode(type) != TypeCode.Object;

    sealed record Member(string Name, Type Type, Func<object, object?> Get, Action<object, object?> Set);
}
