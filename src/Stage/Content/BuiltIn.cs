using System.Collections.Concurrent;
using System.Reflection;

namespace Corvanta.Stage;

/// <summary>
/// Templates and records that come with the game, found by class and path in the repertoire's assemblies: the way to
/// what a project further up has made. All who ask share the same one.
/// </summary>
public static class BuiltIn
{
    static readonly ConcurrentDictionary<Assembly, Entry[]> entriesOf = new();

    static readonly Func<object, object> clone = typeof(object)
        .GetMethod(nameof(MemberwiseClone), BindingFlags.Instance | BindingFlags.NonPublic)!
        .CreateDelegate<Func<object, object>>();

    static IEnumerable<Entry> Entries =>
        Theatre.Current.Options.Repertoire.Assemblies.SelectMany(assembly => entriesOf.GetOrAdd(assembly, Search));

    /// <summary>None if nothing of this class has that path.</summary>
    public static T? Find<T>(string path = "")
        where T : class =>
        Entries.Where(entry => entry.Path == path && entry.Type.IsAssignableTo(typeof(T))).ToList() switch
        {
            [] => null,
            [var only] => (T)Share(only),
            _ => throw new InvalidOperationException($"\"{path}\" names more than one built-in {typeof(T).Name}."),
        };

    /// <summary>Like <see cref="Find{T}"/>, for what must be there.</summary>
    public static T Need<T>(string path = "")
        where T : class =>
        Find<T>(path) ?? throw new KeyNotFoundException($"There is no built-in {typeof(T).Name} \"{path}\".");

    /// <summary>All of a class whose path begins so, in the order of their paths.</summary>
    public static List<(string Path, T Value)> All<T>(string folder = "")
        where T : class =>
        [
            .. Entries
                .Where(entry => entry.Path.StartsWith(folder) && entry.Type.IsAssignableTo(typeof(T)))
                .OrderBy(entry => entry.Path, StringComparer.Ordinal)
                .Select(entry => (entry.Path, (T)Share(entry))),
        ];

    /// <summary>A record of one's own to change. What its fields point at is still shared.</summary>
    public static T Copy<T>(T record)
        where T : class => (T)clone(record);

    /// <summary>Looks through the assemblies on a worker, so that the first question costs no frame.</summary>
    public static Task Prepare() => Workers.Run(() => Entries.Count());

    static object Share(Entry entry)
    {
        var made = Theatre.Keep<Dictionary<Entry, object>>();
        return made.TryGetValue(entry, out var known) ? known : made[entry] = entry.Make()!;
    }

    static Entry[] Search(Assembly assembly) =>
        [
            .. from member in Announced.Statics<BuiltInAttribute>(assembly)
            select Entry.Of(member, member.GetCustomAttribute<BuiltInAttribute>()!.Path),
        ];

    sealed record Entry(string Path, Type Type, Func<object?> Make)
    {
        public static Entry Of(MemberInfo member, string path) =>
            member is PropertyInfo property
                ? new(path, property.PropertyType, () => property.GetValue(null))
                : new(path, ((FieldInfo)member).FieldType, () => ((FieldInfo)member).GetValue(null));
    }
}
