/*
 * Lets testers list all characters, draw characters that they name, and get the ones they lack.
 * Add ties each request to a static handler, which works only on the call and the request, so
 * nothing is kept between requests.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The requests of the development tools.</summary>
sealed class DebugEndpoints : IEndpoints
{
    public void Add(EndpointTable table)
    {
        table.On(ApiName.DebugGachaUnitList, ListUnits);
        table.On<GachaDebugExecutionRequestEntity, GachaExecutionResultEntity>(ApiName.DebugGachaExec, Draw);
        table.On<GrantAllUnit.Request, GrantAllUnit.Entity>(ApiName.GrantAllUnit, GrantAll);
    }

    /// <summary>Only affects the calling player, whatever the request says.</summary>
    static GrantAllUnit.Entity GrantAll(Call call, GrantAllUnit.Request request)
    {
        // Characters that the player already holds are left out, so that no duplicates are
        // granted. The list is complete before Grant changes what is held.
        call.Grant([.. CharacterTable.All.Select(each => Reward.Character(each.Id)).Where(each => call.Held(each) == 0)]);
        return new();
    }

    static GachaExecutionResultEntity Draw(Call call, GachaDebugExecutionRequestEntity request)
    {
        if (!call.World.Options.AllowsDebugDraw)
            throw Refusal.Notice("このガチャは開催されていません。");
        // If the tester has chosen nobody in a list, it sends 0.
        int[] named = [.. request.unit_id_list.Where(id => id != 0)];
        // Counts what is left without the zeros: [0, 7, 7] is a draw of two, since the same
        // character may be named twice. A single unknown id refuses the whole draw, before
        // anything is given.
        if (named.Length is 0 or > GachaOdds.FullDraw || named.Any(id => CharacterTable.Find(id) is null))
            throw Refusal.Notice("キャラクターの指定が正しくありません。");
        return Drawn.Tell(call, Drawn.Give(call, named));
    }

    static GachaDebugUnitListEntity ListUnits(Call call) =>
        new()
        {
            unit_list =
            [
                .. CharacterTable.All.Select(each => new GachaDebugUnitEntity
                {
                    unit_id = each.Id,
                    illust_id = $"{each.Id}",
                    unit_name = each.Name,
                }),
            ],
        };
}
