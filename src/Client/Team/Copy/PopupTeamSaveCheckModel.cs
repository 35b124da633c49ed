namespace VEM.Team;

/// <summary>The question whether one team's members are to replace another's.</summary>
public sealed class PopupTeamSaveCheckModel(PopupSubTeamListItemModel source, PopupSubTeamListItemModel target) : PopupQuestionModel
{
    public PopupSubTeamListItemModel Source => source;
    public PopupSubTeamListItemModel Target => target;
}
