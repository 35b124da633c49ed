using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The character on an event's top screen.</summary>
/// <param name="Form">2 is the transformed one.</param>
/// <param name="Scale">In percent.</param>
public sealed record EventHost([Asset(AssetAttribute.Portrait)] int Id, int Form = 1, int X = 0, int Y = 0, int Scale = 100)
{
    /// <summary>Voice lines by number, each with its face.</summary>
    static readonly (int Line, int Face)[] greetings = [(1, 2), (3, 7)];
    static readonly (int Line, int Face)[] answers = [(2, 3), (5, 2), (16, 6), (17, 9)];

    public EventTopUnitEntity AsEntity() =>
        new()
        {
            unit_id = Id,
            unit_illust_id = Id,
            unit_view_type = Form,
            x_coordinate = X,
            y_coordinate = Y,
            scale = Scale,
            play_voice_list = [.. greetings.Select(Voice)],
            voice_list = [.. answers.Select(Voice)],
        };

    EventVoiceFileDataEntity Voice((int Line, int Face) said) =>
        new() { voice_file_id = $"vo_c{Id}_{said.Line:0000}", expression_id = said.Face };
}
