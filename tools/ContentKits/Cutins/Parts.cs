namespace VEM.ContentBuilding.Cutins;

/// <summary>The drawings in <c>Recipes/Cutins/Parts</c>, with placeholders for a character's colours and her motif.</summary>
sealed record Parts(SortedDictionary<string, string> Drawings)
{
    public static Parts Read(string contentFolder) =>
        new(
            new SortedDictionary<string, string>(
                Directory
                    .GetFiles(Path.Combine(contentFolder, "Recipes", "Cutins", "Parts"), "*.svg")
                    .ToDictionary(file => Path.GetFileNameWithoutExtension(file), File.ReadAllText),
                StringComparer.Ordinal
            )
        );

    public SKImage Draw(string name, CharacterRecipe who, float density)
    {
        AttributeColors colors = AttributeColors.Of(who.Attribute);
        using SKPath motif = Ornaments.Sign(Sheet.ForShapes(), who.Dress.Motif);
        string svg = Drawings[name]
            .Replace("{light}", Hex(colors.Light))
            .Replace("{base}", Hex(colors.Base))
            .Replace("{deep}", Hex(colors.Deep))
            .Replace("{night}", Hex(Tone.Multiply(colors.Deep, 0.42f, 0.3f, 0.8f)))
            .Replace("{own}", who.Dress.Gem)
            .Replace("{motif}", motif.ToSvgPathData());
        return SvgPainter.Draw(svg, density);
    }

    static string Hex(SKColor color) => $"#{(uint)color & 0xffffff:x6}";
}
