namespace VEM.ContentBuilding.Entrances;

static class Attributes
{
    public static string Text(this XElement element, string name) =>
        (string?)element.Attribute(name) ?? throw new InvalidDataException($"<{element.Name}> lacks '{name}'.");

    public static string[] Words(this XElement element, string name) => ((string?)element.Attribute(name))?.Split(' ') ?? [];
}
