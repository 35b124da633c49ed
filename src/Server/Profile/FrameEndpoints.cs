using VEM.Network.Domain;

namespace VEM.Server;

sealed class FrameEndpoints : IEndpoints
{
    public void Add(EndpointTable table) =>
        table.On<ProfileIconFrameDetailRequest, ProfileIconFrameDetailRepository>(ApiName.IconFrameDetail, Detail);

    static ProfileIconFrameDetailRepository Detail(Call call, ProfileIconFrameDetailRequest request)
    {
        Frame frame = FrameTable.Find(request.icon_frame_id) ?? throw Refusal.Notice("そのフレームは見つかりません。");
        return new ProfileIconFrameDetailRepository
        {
            result =
            {
                icon_frame_id = frame.Id,
                icon_frame_name = frame.Name,
                illust_id = frame.Illust,
                is_skeleton = frame.Moves.AsFlag(),
                unlock_condition_text = $"{frame.Text}\n{frame.Source}".Trim(),
                is_have = call.Held(new Reward(RewardKind.Frame, frame.Id)),
            },
        };
    }
}
