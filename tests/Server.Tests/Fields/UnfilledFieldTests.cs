using System.Reflection;
using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

/// <summary>
/// Tests that the server sets the fields that the client reads. Otherwise a screen could wait for a value that never comes.
/// </summary>
public sealed class UnfilledFieldTests
{
    /// <summary>The fields that the server may leave empty, grouped by the reason.</summary>
    static readonly Dictionary<string, string[]> meant = new()
    {
        ["Only a server for many closes for maintenance, or turns an old version away."] =
        [
            "MaintenanceEntity.maint_flg",
            "MaintenanceEntity.maint_msg",
            "MaintenanceEntity.title",
            "PlatformEntity.min_app_ver",
            "PlatformEntity.pfm_type",
        ],
        ["Nothing here leads to an address outside, and the title's film comes with the game."] =
        [
            "BannerEntity.url",
            "TitleLoginEntity.title_movie_file_name",
            "TitleLoginEntity.title_movie_tutorial_url",
            "TitleLoginEntity.title_movie_url",
        ],
        ["This game is for all ages."] = ["ScenarioDetailEntity.is_r", "StoryContinuousScenarioEntity.is_r"],
        ["No quest here bars a member, or uses one up."] = ["SisterEntity.is_used", "UnitEntity.is_prohibited", "UnitEntity.is_used"],
        ["Sisters are lent by the battle, not until a day."] = ["SisterEntity.limit_date_text"],
        ["Clans are only announced, so nobody belongs to one."] = ["ProfileDataEntity.clan_name"],
        ["Nobody's stars raise the critical rate."] = ["RarityListEntity.diff_critical"],
        ["Zero is what is meant: the middle of the screen, things that are counted by the piece."] =
        [
            "EventEnemyDataEntity.x_coordinate",
            "MiniCollectionEventEntity.event_item_unit_type",
        ],
        ["The client keeps it, and shows it nowhere."] = ["BattleStartUnitListEntity.size", "QuestCampaignEntity.campaign_type"],
        ["A camp's stages share the picture of their kind."] = ["CampStageEntity.bg_id"],
        ["Every stage of a camp brings something."] = ["QuestCampStageDetailEntity.is_challenge"],
        ["A stampede's tabs are open from the start."] = ["StampedeStageDataEntity.unlock_condition"],
        ["Borrowing is free in the extra tower alone, whose screen knows it."] = ["TeamListEntity.unlimited_sister_rental_flg"],
    };

    [Fact]
    public void The_server_fills_every_field_that_the_client_reads()
    {
        string client = Path.Combine(AppContext.BaseDirectory, "..", "..", "Client", "debug");
        string rules = Path.Combine(client, "Pelloran.Rules.dll");
        var read = new FieldUse(Path.Combine(client, "Pelloran.Client.dll"), rules).Reads;
        var filled = new FieldUse(Path.Combine(AppContext.BaseDirectory, "Pelloran.Server.dll"), rules).Fills;

        string[] empty = [.. EmptyFields(filled).Where(read.Contains).Select(field => $"{field.Record}.{field.Field}").Distinct()];
        string[] known = [.. meant.Values.SelectMany(fields => fields)];
        Assert.True(!empty.Except(known).Any(), $"The client reads what the server never fills: {string.Join(", ", empty.Except(known))}");
        Assert.True(!known.Except(empty).Any(), $"No longer so, take them out of the list: {string.Join(", ", known.Except(empty))}");
    }

    /// <summary>
    /// Returns the fields in the server's answers that are never set. If a field is listed, the fields inside of it are left out.
    /// </summary>
    static IEnumerable<(string Record, string Field)> EmptyFields(HashSet<(string, string)> filled)
    {
        var records = new Queue<Type>(
            typeof(IResult).Assembly.GetTypes().Where(type => type.IsClass && type.IsAssignableTo(typeof(IResult)))
        );
        for (HashSet<Type> seen = []; records.TryDequeue(out Type? record); )
        {
            if (!seen.Add(record) || record.IsAbstract)
                continue;
            object fresh = Activator.CreateInstance(record)!;
            foreach (FieldInfo field in record.GetFields(BindingFlags.Public | BindingFlags.Instance))
            {
                var name = (field.DeclaringType!.Name, field.Name);
                Type inner = field.FieldType.GetElementType() ?? field.FieldType;
                bool holdsRecords = inner.IsClass && inner != typeof(string);
                bool isThere = holdsRecords && !field.FieldType.IsArray && field.GetValue(fresh) is not null;
                if (!isThere && !filled.Contains(name))
                    yield return name;
                else if (holdsRecords)
                    records.Enqueue(inner);
            }
        }
    }
}
