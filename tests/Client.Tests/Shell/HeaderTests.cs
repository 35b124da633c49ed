/*
 * Checks the header's stamina clock, its two faces, the vote countdown, and showing and hiding.
 * Most tests call Enter, which injects a user into the static HeaderController and shows one face,
 * and then let time pass through Host. Results are read in two ways: Stamina asks the model, while
 * TimeLeft and Sees read the labels of the active face. Face needs exactly one active face, so
 * these readers only work while the header is shown.
 */
namespace VEM.Tests;

public sealed class HeaderTests : ClientTestBase
{
    readonly SceneObject root;

    public HeaderTests()
    {
        root = new SceneObject("Header", Root);
        root.Place.Stretch();
        // The texts have to be loaded before the header is used, since tests look for words that
        // it takes from a TextType.
        Host.Await(TextManager.Initialize());
        Assert.True(Host.Await(HeaderController.Initialize(root)));
    }

    /// <summary>
    /// All times are in seconds: next is the wait for the first point, interval the wait for each
    /// further one, and all the time until the stamina is full. The method does not reconcile them.
    /// For 97 of 100 points with next 10 and interval 300, a matching total is 10 + 2 * 300 = 610.
    /// </summary>
    static UserEntity User(int stamina, int next, int interval = 300, int all = 3000) =>
        new()
        {
            user_rank = 12,
            stamina = stamina,
            max_stamina = 100,
            stamina_max_time = all,
            stamina_rcvry_rest_time = next,
            stamina_rcvry_interval = interval,
        };

    void Enter(UserEntity user, HeaderType type = HeaderType.Other)
    {
        HeaderController.InjectData(user, true, TextType.GACHA, true, true);
        Host.Await(HeaderController.Show(type, true));
    }

    int Stamina => HeaderController.GetModel().Stamina.GetCountValue();

    /// <summary>
    /// Single throws if no face or more than one is active, so each use also checks that the two
    /// faces are not shown together.
    /// </summary>
    HeaderElementView Face => root.GetAllInChildren<HeaderElementView>().Single(face => face.Object.IsActive);

    /// <summary>The time until the stamina is full, as hours, minutes and seconds.</summary>
    string TimeLeft
    {
        get
        {
            // The labels come with the last digit first: 01:02:05 is read as 5, 0, 2, 0, 1, 0. The
            // string is therefore put together from index 5 down to 0.
            string[] digits =
            [
                .. Face
                    .Object.GetAllInChildren<VEMTextLabel>()
                    .Where(label => label.Object.Name == "staminaTimes")
                    .Select(label => label.Text),
            ];
            return $"{digits[5]}{digits[4]}:{digits[3]}{digits[2]}:{digits[1]}{digits[0]}";
        }
    }

    bool Sees(string text) => Face.Object.GetAllInChildren<Label>().Exists(label => label.Object.IsActive && label.Text == text);

    [Theory]
    [InlineData(3726, 0.5, "01:02:05")]
    [InlineData(360002, 60.5, "99:59:01")]
    [InlineData(0, 0.5, "00:00:00")]
    public void It_shows_the_time_until_the_stamina_is_full(int seconds, double later, string shown)
    {
        // Fractions of a second are cut off: 3726 - 0.5 = 3725.5 shows as 01:02:05. The second row
        // starts above 99:59:59, and 360002 - 60.5 = 359941.5 gives 99:59:01. At zero the clock
        // stays at zero.
        Enter(User(10, 0, all: seconds));
        Host.Run(later);
        Assert.Equal(shown, TimeLeft);
    }

    [Fact]
    public void The_stamina_comes_back_point_by_point_up_to_its_maximum()
    {
        // The points are due after 10, 310 and 610 seconds. The checks come at 9, 11, 311 and 1311
        // seconds and so expect 97, 98, 99 and 100; the time beyond 610 seconds must add nothing.
        Enter(User(97, next: 10, interval: 300, all: 610));
        Host.Run(9);
        Assert.Equal(97, Stamina);
        Host.Run(2);
        Assert.True(Sees("98/100"));
        // Half a second per frame keeps the number of frames small for the long waits that follow.
        Host.FrameTime = 0.5;
        Host.Run(300);
        Assert.Equal(99, Stamina);
        Host.Run(1000);
        Assert.Equal(100, Stamina);
        Assert.Equal("00:00:00", TimeLeft);
    }

    [Fact]
    public void What_came_back_while_the_machine_slept_is_there()
    {
        // One frame of 3600 seconds must bring all points at once: the first after 310 seconds,
        // then ten more in the remaining 3290, so 10 becomes 21. The time left runs from its own
        // number: 26740 - 3600 = 23140 seconds, which is 06:25:40.
        Enter(User(10, next: 310, interval: 300, all: 26_740));
        Host.FrameTime = 3600;
        Host.Step();
        Assert.Equal(21, Stamina);
        Host.FrameTime = 1;
        // A normal frame after the long one must not count the missed time a second time.
        Host.Step();
        Assert.Equal((21, "06:25"), (Stamina, TimeLeft[..5]));
    }

    [Fact]
    public void What_a_potion_gave_beyond_the_maximum_stays()
    {
        // A point would be due every second, yet 150 of 100 must neither grow nor be cut down to
        // the maximum.
        Enter(User(150, next: 1, interval: 1));
        Host.Run(5);
        Assert.Equal(150, Stamina);
    }

    /// <summary>
    /// Screens pass the same answer of the server to the header several times. The stamina that has recovered since the answer must not get
    /// lost.
    /// </summary>
    [Fact]
    public void An_answer_shown_again_does_not_turn_the_stamina_back_but_a_new_one_counts_afresh()
    {
        UserEntity answer = User(50, next: 10, interval: 10, all: 500);
        Enter(answer);
        // Points are due after 10 and 20 seconds, so 25 seconds turn 50 into 52.
        Host.Run(25);
        Assert.Equal(52, Stamina);
        HeaderController.InjectData(answer, true, TextType.GACHA, true, true);
        Assert.Equal(52, Stamina);

        // The values equal those of the first answer, but it is another object, and that makes it
        // a new answer: the count returns to 50 and the clock to 500 seconds, or 00:08:20. A
        // second later it shows about 00:08:19, so the last digit is left out of the comparison.
        HeaderController.InjectData(User(50, next: 10, interval: 10, all: 500), true, TextType.GACHA, true, true);
        Host.Run(1);
        Assert.Equal(50, Stamina);
        Assert.Equal("00:08:1", TimeLeft[..7]);
    }

    [Fact]
    public void Both_faces_speak_with_one_voice()
    {
        int stamina = 0;
        int back = 0;
        HeaderController.OnClickStaminaBtn.Subscribe(_ => stamina++);
        HeaderController.OnClickBackBtn.Subscribe(_ => back++);
        // Other has to come last, because its back button is tapped after the loop. The stamina
        // button is tapped once on each face, which explains the expected pair of 2 and 1.
        foreach (HeaderType type in (HeaderType[])[HeaderType.First, HeaderType.Other])
        {
            Enter(User(10, 10), type);
            Host.Tap(Face.Object.GetAllInChildren<ButtonWrapper>().Single(button => button.Object.Name == "staminaBtn").Object);
        }
        Host.Tap(Face.Object.GetAllInChildren<ButtonWrapper>().Single(button => button.Object.Name == "backBtn").Object);
        Assert.Equal((2, 1), (stamina, back));
    }

    [Fact]
    public void A_screen_chooses_what_the_header_shows()
    {
        Enter(User(10, 10));
        Assert.True(Sees("ガチャ"));
        Assert.True(Sees("10/100"));
        // This overload takes no user and only changes what is visible on the face that is already
        // shown.
        HeaderController.InjectData(false, TextType.NONE, false, false);
        Assert.False(Sees("ガチャ"));
        Assert.False(Sees("10/100"));
        Assert.DoesNotContain(Face.Object.GetAllInChildren<ButtonWrapper>(), button => button.Object.IsActive);
    }

    [Fact]
    public void The_vote_counts_down_and_tells_the_home_screen_of_its_end()
    {
        int ends = 0;
        Enter(User(10, 10), HeaderType.First);
        HeaderController.InjectData(
            new HomePopuplarityVoteDataEntity
            {
                status = 1,
                limit_text = "あと00:00:03",
                notice_flg = 1,
            },
            () => ends++
        );
        // The remaining time is read from limit_text. After half a second 2.5 seconds are left,
        // shown as 00:00:02.
        Host.Run(0.5);
        Assert.True(Sees("00:00:02"));
        // The run goes on well past the end, so a callback that fired in every later frame would
        // be counted more than once.
        Host.Run(5);
        Assert.Equal(1, ends);
        Assert.False(Sees("00:00:00"));
        HeaderController.InjectData(new HomePopuplarityVoteDataEntity(), null);
        Assert.False(Sees("人気投票"));
    }

    /// <summary>
    /// After an error in a paused battle, it must still be possible to hide the header: otherwise the caller would wait for ever.
    /// </summary>
    [Fact]
    public void It_leaves_in_a_paused_game_too_and_the_later_of_two_calls_wins()
    {
        Enter(User(10, 10));
        // With a scale of zero the game's time stands still, so hiding must not depend on it. The
        // await would otherwise not end within its 0.3 seconds.
        Clock.Scale = 0;
        Host.Await(HeaderController.Hide(), 0.3);
        Assert.False(HeaderController.IsActive());

        Task showing = HeaderController.Show(HeaderType.First, false);
        Host.Run(0.05);
        Task hiding = HeaderController.Hide();
        Host.Run(0.05);
        // Three calls overlap here: show, hide, and show again. The tasks of the overtaken calls
        // must end too, or their callers would hang, and the header has to come to rest at height
        // 0, where the last call wants it.
        Host.Await(Task.WhenAll(showing, hiding, HeaderController.Show(HeaderType.First, false)), 0.5);
        Host.Run(0.2);
        Assert.True(HeaderController.IsActive());
        Assert.Equal(0, root.GetInChildren<HeaderView>()!.Place.LocalPosition.Y, 3);
    }
}
