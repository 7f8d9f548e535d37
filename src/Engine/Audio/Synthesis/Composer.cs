/*
 * Renders a piece in three stages: notes are mixed into a dry stereo wave and, at half the rate,
 * into a second wave that feeds the echo; the echo is added to the dry wave; the sum is
 * brightened, levelled and limited before it goes to the sample. Positions run from marks through
 * eighths to frames, and the waves are interleaved, so a frame is two floats. Only the tones are
 * made in parallel; mixing into the shared waves is sequential and needs no lock.
 */
using Drellix.Engine.Audio.Mixing;

namespace Drellix.Engine.Audio.Synthesis;

/// <summary>
/// Plays a whole piece into one stereo wave. What rings on beyond the end is heard at the beginning, so it can go round for ever.
/// </summary>
sealed class Composer(Music music, Func<string, Sound?> sounds)
{
    /// <summary>Mean loudness of every piece, so that none stands out.</summary>
    const float Loudness = 0.13f;

    const float Peak = 0.92f;

    /// <summary>
    /// Frames in an eighth, kept as a fraction so that rounding does not add up over a long piece.
    /// </summary>
    readonly double _eighth = music.Eighth * Sample.Rate;

    /// <summary>
    /// Cancelling throws out of Play, so the sample stays unfilled while both waves are still
    /// freed.
    /// </summary>
    public void Fill(Sample sample, CancellationToken token = default)
    {
        var sections = music.Order.ToList();
        var lengths = sections.ConvertAll(LengthOf);
        int eighths = Math.Max(1, sections.Count > 0 ? lengths.Sum() : music.Lines.Max(LengthOf));
        // An even number of frames, thus a multiple of 4 floats: 1001 frames give 2000 floats here
        // and 1000 in the half-rate wave. Add needs this to wrap exactly and to stay within the
        // room.
        int length = (int)(eighths * _eighth / 2) * 4;
        using var dry = new LongWave(length);
        using var room = new LongWave(length / 2);

        foreach (var line in music.Lines) Play(line, [(0, eighths)], dry.Values, room.Values, token);
        // A section that comes back is played at all its places in one go, so its tones are made
        // once.
        foreach (var section in sections.Distinct())
        {
            var places = new List<(int, int)>();
            for (int i = 0, at = 0; i < sections.Count; at += lengths[i++])
                if (sections[i] == section) places.Add((at, lengths[i]));
            foreach (var line in section.Lines) Play(line, places, dry.Values, room.Values, token);
        }
        Room.Add(room, dry);
        Finish(dry.Values);
        sample.Fill(dry.Values);
    }

    static int LengthOf(MusicSection section) => section.Lines.Length == 0 ? 0 : section.Lines.Max(LengthOf);

    static int LengthOf(MusicLine line) => line.Read().Length / line.MarksPerEighth;

    /// <param name="places">Where the line plays: start and length in eighths.</param>
    void Play(MusicLine line, List<(int Start, int Length)> places, Span<float> dry, Span<float> room, CancellationToken token)
    {
        var score = line.Read();
        // With a length of 0 the rounds below would never move on.
        if (score.Length == 0) return;
        var drum = line.Sound.Length == 0 ? null : Drum(line.Sound);
        // The same note comes again and again, so it is made once.
        var notes = score.Notes.SelectMany(note => note.Pitches, (note, pitch) => (pitch, note.Length)).Distinct().ToArray();
        var made = notes.AsParallel().WithCancellation(token).ToDictionary(note => note, note => Tone(line, note.pitch, note.Length));
        foreach (var (start, length) in places)
        {
            // The score repeats until the place is full, and the last round is cut: 16 marks in a
            // place of 24 play once and then half. The break counts on notes sorted by their
            // start.
            int marks = length * line.MarksPerEighth;
            for (int round = 0; round < marks; round += score.Length)
                foreach (var note in score.Notes)
                {
                    if (round + note.Start >= marks) break;
                    token.ThrowIfCancellationRequested();
                    int at = TimeOf(start * line.MarksPerEighth + round + note.Start, line.MarksPerEighth);
                    float volume = line.Volume * (note.IsSoft ? 0.45f : 1);
                    if (drum is not null) Add(drum, 1, at, volume, line, dry, room);
                    else
                        foreach (float pitch in note.Pitches) Add(made[(pitch, note.Length)], 2, at, volume, line, dry, room);
                }
        }
    }

    int TimeOf(int mark, int marksPerEighth)
    {
        double eighth = (double)mark / marksPerEighth;
        // Only odd eighths come late, and the less the nearer the next one is. With a swing of 0.3
        // and two marks to the eighth, mark 2 moves from 1.0 to 1.3, mark 3 from 1.5 to 1.65, and
        // mark 4 stays at 2.
        double late = (int)eighth % 2 == 1 ? music.Swing * (1 - (eighth - Math.Floor(eighth))) : 0;
        return (int)((eighth + late) * _eighth);
    }

    float[]? Drum(string name) => sounds(name) is { } sound ? Synthesizer.Make(sound) : null;

    float[] Tone(MusicLine line, float pitch, int marks)
    {
        int held = (int)(marks * _eighth / line.MarksPerEighth * 0.96), release = (int)(line.Release * Sample.Rate);
        var wave = new float[(held + release) * 2];
        int voices = line.Wide > 0 ? 2 : 1;
        for (int voice = 0; voice < voices; voice++)
        {
            // Wide is the distance between the two voices in cents: 12 puts one 6 below the pitch
            // and one 6 above.
            float side = voices == 1 ? 0 : voice * 2 - 1, detuned = pitch * MathF.Pow(2, side * line.Wide / 2400);
            float left = MathF.Sqrt(0.5f - side * 0.3f), right = MathF.Sqrt(0.5f + side * 0.3f);
            var oscillator = new Oscillator(line.Wave, voice * 0.37f);
            var filter = new Filter();
            for (int i = 0; i < held + release; i++)
            {
                float seconds = (float)i / Sample.Rate;
                if (i % 32 == 0) filter.Tune(line.Cut.Y + (line.Cut.X - line.Cut.Y) * MathF.Exp(-seconds * 7), 0.8f);
                float loudness = MathF.Min(1, seconds / line.Attack) * MathF.Exp(-seconds * line.Fall);
                // With no release the loop ends before i passes held, so nothing is divided by
                // zero.
                if (i > held) loudness *= Ending((float)(i - held) / release);
                float value = filter.Low(oscillator.Next(detuned, MathF.Min(1, seconds))) * loudness / voices;
                wave[i * 2] += value * left;
                wave[i * 2 + 1] += value * right;
            }
        }
        return wave;
    }

    static float Ending(float share) => (1 - share) * (1 - share);

    static void Add(float[] wave, int channels, int at, float volume, MusicLine line, Span<float> dry, Span<float> room)
    {
        float left = volume * MathF.Sqrt(1 - line.Pan), right = volume * MathF.Sqrt(1 + line.Pan);
        int to = at * 2 % dry.Length;
        for (int i = 0; i < wave.Length; i += channels)
        {
            float first = wave[i] * left, second = wave[i + channels - 1] * right;
            dry[to] += first;
            dry[to + 1] += second;
            // Two neighbouring frames share one of the half-rate wave, each at half weight:
            // positions 4 and 6 both go to 2.
            int half = to / 4 * 2;
            room[half] += first * line.Room / 2;
            room[half + 1] += second * line.Room / 2;
            to += 2;
            if (to >= dry.Length) to = 0;
        }
    }

    void Finish(Span<float> wave)
    {
        Brighten(wave);
        double sum = 0;
        foreach (float value in wave) sum += value * value;
        // The lower bound keeps a silent piece from dividing by zero. Brighten has to come before
        // the measuring, or its lift would raise the loudness again.
        float factor = Loudness / MathF.Max(1e-6f, (float)Math.Sqrt(sum / wave.Length)) * music.Volume;
        for (int i = 0; i < wave.Length; i++) wave[i] = Soften(wave[i] * factor);
    }

    /// <summary>Lifts what lies above the voices, which the many low lines would cover.</summary>
    static void Brighten(Span<float> wave)
    {
        const float Share = 0.7f, Pitch = 1300;
        for (int side = 0; side < 2; side++)
        {
            var filter = new Filter();
            filter.Tune(Pitch, 0.6f);
            for (int i = side; i < wave.Length; i += 2) wave[i] += filter.High(wave[i]) * Share;
        }
    }

    /// <summary>Straight up to half of the peak, then ever flatter.</summary>
    static float Soften(float value)
    {
        const float Knee = Peak / 2;
        float size = MathF.Abs(value);
        // The curve leaves the knee at the same slope, so there is no audible kink: 0.92 becomes
        // about 0.81, and no input gets beyond Peak.
        return size <= Knee ? value : MathF.CopySign(Knee + (Peak - Knee) * MathF.Tanh((size - Knee) / (Peak - Knee)), value);
    }
}
