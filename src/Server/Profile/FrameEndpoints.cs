/*
 * Shows the details of an icon frame and lets the player wear one. Ownership is read from
 * FrameBook, while the worn frame is stored in ProfileBook. Describe also serves the frame list of
 * ProfileEndpoints, so both show a frame alike.
 */
using VEM.Network.Domain;

namespace VEM.Server;

sealed class FrameEndpoints : IEndpoints
{
    public void Add(EndpointTable table)
    {
        table.On<ProfileIconFrameDetailRequest, ProfileIconFrameDetailEntity>(ApiName.IconFrameDetail, Detail);
        table.On<ProfileChangeIconFrameRequest>(ApiName.ChangeIconFrame, Wear);
    }

    static ProfileIconFrameDetailEntity Detail(Call call, ProfileIconFrameDetailRequest request)
    {
        Frame frame = FrameTable.Find(request.icon_frame_id) ?? throw Refusal.Notice("そのフレームは見つかりません。");
        return Describe<ProfileIconFrameDetailEntity>(call, frame);
    }

    static void Wear(Call call, ProfileChangeIconFrameRequest request)
    {
        // 0 takes the frame off and needs no ownership. Other ids must be in the player's
        // FrameBook, which also keeps out unknown ones.
        if (request.icon_frame_id != 0 && !call.Player.Get<FrameBook>().Ids.Contains(request.icon_frame_id))
            throw Refusal.Notice("所持していないフレームです。");
        call.Player.Get<ProfileBook>().Frame = request.icon_frame_id;
    }

    /// <summary>
    /// The type parameter lets one body fill both the plain list entry and the detail entity. Trim
    /// removes the line break that an empty Source would leave.
    /// </summary>
    public static T Describe<T>(Call call, Frame frame)
        where T : ProfileIconFrameDataEntity, new() =>
        new()
        {
            icon_frame_id = frame.Id,
            icon_frame_name = frame.Name,
            illust_id = frame.Illust,
            is_skeleton = frame.Moves.AsFlag(),
            unlock_condition_text = $"{frame.Text}\n{frame.Source}".Trim(),
            is_have = call.Held(new Reward(RewardKind.Frame, frame.Id)),
        };
}
