namespace VEM.Events;

/// <summary>
/// The data of the weekly damage challenge. The character on its main screen is always the same, so the server doesn't send her.
/// </summary>
public sealed class EnchantQuestDataModel : EventDataModel
{
    const int Hostess = 1014001;

    public void InjectData(EnchantQuestTopEntity top)
    {
        QuestId = top.quest_id;
        BgId = top.bg_id;
        BgmId = top.bgm_id;
        EventId = int.TryParse(top.banner_id, out int id) ? id : 0;
        IsDamageChallenge = true;
        IsFirstView = top.is_first_view.IsSet();
        Schedule = Schedule.Of(top.period_data);
        (IsEnableMission, MissionBatch) = (true, top.mission_batch.IsSet());
        EventVoiceFileDataEntity[] lines = [Line(16, face: 1), Line(7, face: 4), Line(19, face: 9)];
        TopUnitData = new(
            new()
            {
                unit_illust_id = Hostess,
                scale = 100,
                voice_list = lines,
            }
        )
        {
            HasWeapon = false,
        };
    }

    static EventVoiceFileDataEntity Line(int number, int face) =>
        new() { voice_file_id = $"vo_c{Hostess}_{number:D4}", expression_id = face };
}
