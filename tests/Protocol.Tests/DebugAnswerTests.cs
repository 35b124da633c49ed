/*
 * Reads two answers of the debug endpoints, a plain message and a list of equipment grouped by
 * part, and compares their values with the JSON.
 */
using Xunit;

namespace VEM.Network.Domain.Tests;

public sealed class DebugAnswerTests
{
    [Fact]
    public void Debug_tools()
    {
        Assert.Equal("ok", WireJson.Read<DebugGrantUnitRepository>("""{"result":{"msg":"ok"}}""").result.msg);
        DebugUserEquipListEntity part = WireJson
            .Read<DebugUserEquipListRepository>(
                """{"result":{"user_equip_list":[{"equip_part":2,"equip_list":[{"u_equip_id":70001,"total_exp":900}]}]}}"""
            )
            .result.user_equip_list[0];
        // The part number stands on the group, not on the pieces inside it.
        Assert.Equal((2, 70001, 900), (part.equip_part, part.equip_list[0].u_equip_id, part.equip_list[0].total_exp));
    }
}
