namespace VEM.ContentBuilding.Portraits;

/// <summary>The colours and the sign of an element.</summary>
sealed record AttributeColors(SKColor Light, SKColor Base, SKColor Deep, string Sign)
{
    public static AttributeColors Of(int element) =>
        element switch
        {
            1 => New("#ffd3a8", "#f4805c", "#b5304d", "flame"),
            2 => New("#cdeeff", "#62a8e8", "#2b4fa8", "drop"),
            3 => New("#fff3b0", "#f2be4a", "#c06a2a", "bolt"),
            4 => New("#fffbe6", "#f6dd9a", "#d59a4c", "star"),
            5 => New("#e0ccff", "#8f6fd0", "#40306f", "moon"),
            _ => throw new InvalidDataException($"There is no element {element}."),
        };

    static AttributeColors New(string light, string middle, string deep, string sign) =>
        new(SKColor.Parse(light), SKColor.Parse(middle), SKColor.Parse(deep), sign);
}
