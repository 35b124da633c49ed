using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Whether there is anything left to do for the player where a banner or a notice leads.</summary>
static class DoneLinks
{
    public static bool IsDone(this Call call, Link? link) =>
        link?.Move switch
        {
            MoveType.Mission => call.Missions(list => list.Id == link.Id) is [{ List.Kind: MissionListKind.Beginner, IsAllReceived: true }],
            MoveType.Questionnaire => call.Player.Get<QuestionnaireBook>().Answers.ContainsKey(link.Id),
            _ => false,
        };
}
