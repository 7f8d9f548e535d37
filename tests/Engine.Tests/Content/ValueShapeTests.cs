/*
 * Checks that ValueShape.IsPlain gives the right answer when several threads first ask for it at
 * the same moment. A thousand closed forms of one generic struct supply types nobody has asked
 * about before. The threads meet at a barrier before each type and count wrong answers in a shared
 * number.
 */
using Drellix.Engine.Content.Classes;

namespace Drellix.Engine.Tests.Content;

public sealed class ValueShapeTests
{
    /// <summary>Workers prepare what the game is about to show, so they ask for the same classes at the same time.</summary>
    [Fact]
    public void All_threads_hear_the_same_of_a_class_that_is_new_to_them()
    {
        Type[] parts =
        [
            typeof(byte), typeof(short), typeof(int), typeof(long), typeof(uint), typeof(ulong), typeof(float), typeof(double), typeof(char), typeof(bool),
        ];
        var pairs = parts.SelectMany(first => parts.Select(second => (first, second)));
        // Ten types in three places give 10 × 10 × 10 = 1000 structs, each of which offers just
        // one chance of a first question.
        var types = pairs.SelectMany(pair => parts.Select(third => typeof(Three<,,>).MakeGenericType(pair.first, pair.second, third)));
        var shapes = types.Select(ValueShape.Of).ToArray();
        // The sheets are made here on one thread, so that the threads below meet over IsPlain.
        foreach (var shape in shapes) _ = SettingSheet.Of(shape.Type);
        using var together = new Barrier(Math.Clamp(Environment.ProcessorCount, 2, 8));
        int wrong = 0;
        var threads = Enumerable.Range(0, together.ParticipantCount).Select(number => new Thread(() =>
        {
            for (int i = 0; i < shapes.Length; i++)
            {
                together.SignalAndWait();
                // The small delay differs by thread and round, from 0 to 39 spins, so the
                // questions overlap in varying ways.
                Thread.SpinWait(number * i % 40);
                if (!shapes[i].IsPlain) Interlocked.Increment(ref wrong);
            }
        })).ToList();
        threads.ForEach(static thread => thread.Start());
        threads.ForEach(static thread => thread.Join());
        Assert.Equal(0, wrong);
    }

    struct Three<T1, T2, T3>
    {
        public T1 First;
        public T2 Second;
        public T3 Third;
    }
}
