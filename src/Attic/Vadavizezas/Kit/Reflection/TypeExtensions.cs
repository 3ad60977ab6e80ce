/*
 * Searches loaded assemblies for types by name or ancestry, and walks object graphs for instances
 * of given types. The type searches draw on one guarded reader of assemblies, so a partly loadable
 * assembly still yields what it can. The graph walk recurses through public instance fields and
 * collections, starting from fields that the caller picks.
 */
using System.Collections;
using System.Reflection;

namespace Corvanta;

/// <summary>Finds types, and objects by their type.</summary>
public static class TypeExtensions
{
    static IEnumerable<Type> AllTypes => AppDomain.CurrentDomain.GetAssemblies().SelectMany(TypesOf);

    /// <summary>In all loaded scenes, hidden ones too.</summary>
    public static List<T> FindObjectsOfTypeAll<T>()
        where T : class => Find.All<T>(includeInactive: true);

    /// <summary>By its full or its simple name, which may be wrapped as a reference.</summary>
    public static Type? GetSerializedPropertyType(string className)
    {
        // "PPtr<$Sprite>" becomes "Sprite". A full name in any assembly wins over a simple one,
        // which several types may share.
        var name = className.Replace("PPtr<$", "").Replace(">", "");
        return AllTypes.FirstOrDefault(type => type.FullName == name)
            ?? AllTypes.FirstOrDefault(type => type.Name == name);
    }

    public static List<Type> GetChildTypes(this Type type, Assembly? assembly = null, bool searchInterfaces = false) =>
        ChildrenAmong(TypesOf(assembly ?? type.Assembly), type, searchInterfaces);

    public static List<Type> GetChildTypesFromAllAssemblies(this Type type, bool searchInterfaces = false) =>
        ChildrenAmong(AllTypes, type, searchInterfaces);

    /// <summary>
    /// Leaves out the type itself and abstract classes; an interface as the type matches nothing.
    /// </summary>
    public static bool IsChildInheritor(this Type child, Type type) =>
        child is { IsClass: true, IsAbstract: false } && child.IsSubclassOf(type);

    /// <summary>
    /// Unlike the class test, this lets through abstract classes, structs and the type itself if it
    /// is no interface.
    /// </summary>
    public static bool IsInterfaceInheritor(this Type child, Type type) =>
        !child.IsInterface && child.IsAssignableTo(type);

    /// <summary>Through XML: only what is public is copied.</summary>
    public static void DeepCopy<T>(T source, out T? copy)
        where T : class => copy = RecordXml.Read<T>(RecordXml.Write(source));

    /// <summary>All objects of these types that the fields lead to, through lists and further public fields.</summary>
    public static List<object> FindReferenceFields(IEnumerable<FieldInfo> fields, object target, params Type[] types)
    {
        var found = new List<object>();
        // Compares by reference, so that equal but distinct objects are both walked and a cycle
        // ends.
        var walked = new HashSet<object>(ReferenceEqualityComparer.Instance) { target };
        try
        {
            Read(fields, target);
        }
        catch (Exception error) when (error is not OutOfMemoryException)
        {
            // What was found before the failure is still returned.
            Log.Error($"Potential stackoverflow caused by : {target}");
        }
        return found;

        void Read(IEnumerable<FieldInfo> members, object owner)
        {
            foreach (var member in members)
                Visit(member.GetValue(owner));
        }

        void Visit(object? value)
        {
            if (value.IsNull() || value.GetType().IsPrimitive)
                return;
            // Only the exact type matches, not a subclass. A match is listed each time it is
            // reached, and its own fields are not followed.
            if (types.Contains(value.GetType()))
                found.Add(value);
            else if (!walked.Add(value))
                return;
            else if (value is IEnumerable elements)
                foreach (var element in elements)
                    Visit(element);
            else
                Read(value.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public), value);
        }
    }

    static List<Type> ChildrenAmong(IEnumerable<Type> all, Type type, bool searchInterfaces) =>
        [.. all.Where(each => searchInterfaces ? each.IsInterfaceInheritor(type) : each.IsChildInheritor(type))];

    static IEnumerable<Type> TypesOf(Assembly assembly)
    {
        try
        {
            return assembly.GetTypes();
        }
        catch (ReflectionTypeLoadException partly)
        {
            // Types that failed to load stand as null in this array; OfType drops them.
            return partly.Types.OfType<Type>();
        }
    }
}
