using System.Reflection;

namespace VEM.Engine;

/// <summary>The component types that templates can use, and the members that they can set.</summary>
public static class ComponentTypes
{
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
    static readonly Dictionary<string, Type> types = [];
    static readonly Dictionary<(Type Type, string Name), TemplateMember?> members = [];

    static ComponentTypes() => Add(typeof(Component).Assembly);

    /// <summary>Registers the components of an assembly.</summary>
    /// <exception cref="InvalidOperationException">Two components have the same name.</exception>
    public static void Add(Assembly assembly)
    {
        foreach (Type type in assembly.GetTypes())
        {
            if (type.IsAbstract || type.IsGenericTypeDefinition || !type.IsSubclassOf(typeof(Component)))
                continue;
            if (!types.TryAdd(type.Name, type) && types[type.Name] != type)
                throw new InvalidOperationException($"Templates can't tell {types[type.Name].FullName} from {type.FullName}: rename one.");
        }
    }

    public static Type? Find(string name) => types.GetValueOrDefault(name);

    /// <summary>The member for an attribute or an id: a settable property, or any member that is marked for templates.</summary>
    internal static TemplateMember? Member(Type type, string name)
    {
        if (!members.TryGetValue((type, name), out TemplateMember? member))
            members[(type, name)] = member = Search(type, name);
        return member;
    }

    static TemplateMember? Search(Type type, string name)
    {
        string property = char.ToUpperInvariant(name[0]) + name[1..];
        for (Type? each = type; each is not null && each != typeof(object); each = each.BaseType)
        {
            if (each.GetField(name, Own) is { } field && MarkOf(field) is { } mark)
                return new TemplateMember(field, mark);
            PropertyInfo? found = each.GetProperty(property, Own) ?? each.GetProperty(name, Own);
            if (found is { CanWrite: true } && (found.SetMethod!.IsPublic || found.GetCustomAttribute<FromTemplateAttribute>() is not null))
                return new TemplateMember(found, found.GetCustomAttribute<FromTemplateAttribute>());
        }
        return null;
    }

    /// <summary>The members of a type that are marked for templates.</summary>
    internal static IEnumerable<TemplateMember> Marked(Type type)
    {
        for (Type? each = type; each is not null && each != typeof(Component); each = each.BaseType)
        {
            foreach (MemberInfo member in each.GetMembers(Own))
            {
                if ((member is FieldInfo or PropertyInfo) && MarkOf(member) is { } mark)
                    yield return new TemplateMember(member, mark);
            }
        }
    }

    /// <summary>Returns the member's own mark or, for a field that holds parts, that of its class.</summary>
    static FromTemplateAttribute? MarkOf(MemberInfo member) =>
        member.GetCustomAttribute<FromTemplateAttribute>()
        ?? (
            member is FieldInfo field && IsForPart(field)
                ? field.DeclaringType!.GetCustomAttribute<FromTemplateAttribute>(inherit: false)
                : null
        );

    /// <summary>
    /// Returns whether the mark of a class applies to the field. Interfaces are left out, because many fields of such a type hold something
    /// else, and so are the hidden fields of properties.
    /// </summary>
    static bool IsForPart(FieldInfo field)
    {
        if (field.IsInitOnly || field.Name.StartsWith('<'))
            return false;
        Type type = TemplateValues.ElementType(field.FieldType) ?? field.FieldType;
        return type == typeof(SceneObject) || type == typeof(Place) || type.IsSubclassOf(typeof(Component));
    }
}

/// <summary>A field or property that a template sets.</summary>
sealed class TemplateMember(MemberInfo member, FromTemplateAttribute? mark)
{
    public string Name => member.Name;
    public PropertyInfo? Property => member as PropertyInfo;
    public bool IsOptional => mark is null || mark.Optional;

    /// <summary>Whether an element's id may fill it.</summary>
    public bool TakesParts => mark is not null && IsPart(TemplateValues.ElementType(Type) ?? Type);
    public Type Type { get; } = member is FieldInfo field ? field.FieldType : ((PropertyInfo)member).PropertyType;

    static bool IsPart(Type type) =>
        type == typeof(SceneObject)
        || type == typeof(Place)
        || type.IsSubclassOf(typeof(Component))
        || (type.IsInterface && !type.IsGenericType);

    public object? Get(object owner) => member is FieldInfo field ? field.GetValue(owner) : ((PropertyInfo)member).GetValue(owner);

    public void Set(object owner, object? value)
    {
        if (member is FieldInfo field)
            field.SetValue(owner, value);
        else
            ((PropertyInfo)member).SetValue(owner, value);
    }

    /// <summary>Sets the member, or adds to it if it is a list.</summary>
    public void Fill(object owner, object part)
    {
        if (TemplateValues.ElementType(Type) is not { } element)
        {
            Set(owner, part);
        }
        else if (Type.IsArray)
        {
            var before = (Array?)Get(owner);
            Array items = Array.CreateInstance(element, (before?.Length ?? 0) + 1);
            before?.CopyTo(items, 0);
            items.SetValue(part, items.Length - 1);
            Set(owner, items);
        }
        else
        {
            var list = (System.Collections.IList?)Get(owner);
            if (list is null)
                Set(owner, list = (System.Collections.IList)Activator.CreateInstance(Type)!);
            list.Add(part);
        }
    }

    public object? PartOf(SceneObject scene, Component? named)
    {
        Type wanted = TemplateValues.ElementType(Type) ?? Type;
        if (wanted == typeof(SceneObject))
            return scene;
        if (wanted == typeof(Place))
            return scene.Place;
        if (named is not null && wanted.IsInstanceOfType(named))
            return named;
        return scene.Components.FirstOrDefault(wanted.IsInstanceOfType);
    }

    public bool IsFilled(object owner) =>
        Get(owner) switch
        {
            null => false,
            System.Collections.ICollection items => items.Count > 0,
            _ => true,
        };
}
